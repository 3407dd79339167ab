/** How far texts and pictures of a television's player keep from the screen's sides. */
export const PLAYER_SIDE = 96;

/** Has a rail begin in line with the texts, and run off the screen on both sides. */
export const getRailSides = (scale: (size: number) => number): [left: number, right: number] => [
  scale(PLAYER_SIDE),
  scale(PLAYER_SIDE),
];
