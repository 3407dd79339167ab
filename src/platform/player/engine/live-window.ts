/** The part of a stream in which the viewer can move, in seconds on the stream's clock. It slides while a stream is live. */
export interface Range {
  start: number;
  end: number;
}

const ms = (seconds: number) => Math.max(0, Math.round(seconds * 1000));

export const lengthMs = ({ start, end }: Range) => ms(end - start);
export const positionMs = (range: Range, time: number) => Math.min(ms(time - range.start), lengthMs(range));
export const fromEndMs = (range: Range, time: number) => ms(range.end - time);
export const timeAt = ({ start, end }: Range, position: number) =>
  Math.min(Math.max(start, start + position / 1000), Math.max(start, end));
