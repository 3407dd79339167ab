/** Times are seconds on the clock of the stream, in which films and advertisements follow each other. */
export interface Ad {
  id: string;
  start: number;
  duration: number;
  /** Where a press on it leads. */
  clickThroughURL?: string;
  /** Whom to tell what happened to it. */
  beacons: Partial<Record<string, string[]>>;
}
export interface AdBreak {
  start: number;
  duration: number;
  ads: Ad[];
}

const endOf = ({ start, duration }: AdBreak | Ad) => start + duration;
const holds = (part: AdBreak | Ad, time: number) => part.start <= time && time < endOf(part);

/** The time of the film alone: it stands still during a break. */
export const filmTime = (breaks: readonly AdBreak[], time: number) =>
  breaks.reduce((rest, { start, duration }) => rest - Math.min(Math.max(time - start, 0), duration), time);

/** Where a time of the film lies in the stream; at a break that's before it. */
export const streamTime = (breaks: readonly AdBreak[], time: number) =>
  breaks.reduce((sum, { start, duration }) => (start < sum ? sum + duration : sum), time);

export const breakAt = (breaks: readonly AdBreak[], time: number) => breaks.find((adBreak) => holds(adBreak, time));
export const adAt = (adBreak: AdBreak, time: number) => adBreak.ads.find((ad) => holds(ad, time));
export const lastBreakBetween = (breaks: readonly AdBreak[], from: number, to: number) =>
  breaks.findLast(({ start }) => start > from && start < to);
export { endOf };
