/** How far texts and pictures of a television's player keep from the screen's sides. */
export const PLAYER_SIDE = 96;
/** Half a gap and the room for the frame stand before a rail's first picture. */
const BESIDE_PICTURE = 18;

/** Has a rail begin in line with the texts, and run off the screen on both sides. */
export const getRailSides = (scale: (size: number) => number): [left: number, right: number] => [
  scale(PLAYER_SIDE - BESIDE_PICTURE),
  scale(PLAYER_SIDE),
];
