export interface Point {
  x: number;
  y: number;
}

/** One linear gradient. Its direction is the angle when `useAngle` is set, else from `start` to `end`. */
export interface Gradient {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread when absent. */
  locations?: readonly number[];
  /** Degrees, clockwise from "to the top". */
  angle?: number;
  useAngle?: boolean;
  /** Fractions of the box. Top middle and bottom middle when absent. */
  start?: Point;
  end?: Point;
}
