const modulo = (value: number, count: number) => ((value % count) + count) % count;

/** How many cards the ring has to turn, forward when positive, to bring a card to the front. A tie goes forward. */
export function turnsTo(index: number, front: number, count: number): number {
  const forward = modulo(index - Math.round(front), count);
  const backward = modulo(Math.round(front) - index, count);
  return forward <= backward ? forward : -backward;
}

/** The place of a card beside the front one: 0 in front, 1 to its right, −1 to its left. */
export function placeOf(index: number, front: number, count: number): number {
  const ahead = modulo(index - front, count);
  return ahead > count / 2 ? ahead - count : ahead;
}
