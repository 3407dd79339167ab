import { device } from '../../../platform/device';

/**
 * How an endless row goes round: copies at its ends stand in for the items of the other end, until the row jumps to the
 * real ones unseen. A television's row needs one only behind the last item, where focus arrives.
 */
export interface Loop {
  count: number;
  /** Places of the row, copies included. */
  length: number;
  /** Where the row begins. */
  start: number;
  /** The item that stands at a place. */
  itemAt: (place: number) => number;
  /** The place of the item that a copy stands for; nothing at an item's own place. */
  originalOf: (place: number) => number | undefined;
}

export function createLoop(count: number, isEndless: boolean): Loop {
  if (!isEndless || count < 2) {
    return { count, length: count, start: 0, itemAt: (place) => place, originalOf: () => undefined };
  }
  if (device.isTV) {
    return {
      count,
      length: count + 1,
      start: 0,
      itemAt: (place) => (place >= count ? 0 : place),
      originalOf: (place) => (place >= count ? 0 : undefined),
    };
  }
  return {
    count,
    length: count + 2,
    start: 1,
    itemAt: (place) => (place + count - 1) % count,
    originalOf: (place) => (place <= 0 ? count : place > count ? 1 : undefined),
  };
}
