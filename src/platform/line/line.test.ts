/*
 * Plays through the order of loading with promises that the test settles by hand and a clock that
 * it moves itself.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { comesFirst, comesLater } from '.';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const coming = () => {
  let arrive = () => {};
  let getLost = () => {};
  const promise = new Promise<void>((resolve, reject) => {
    arrive = resolve;
    getLost = () => reject(new Error('lost'));
  });
  // A lost promise rejects here too, and would otherwise count as unhandled.
  comesFirst(promise).catch(() => undefined);
  return { arrive, getLost };
};
/**
 * Well beyond the second after which `whenIdle` acts at the latest.
 */
const settled = () => vi.advanceTimersByTimeAsync(10_000);

it('lets wait what may be needed later until nothing in sight is awaited, and then comes a few at a time', async () => {
  const banner = coming();
  const avatar = coming();
  const ends: (() => void)[] = [];
  const load = vi.fn(() => new Promise<void>((end) => void ends.push(end)));
  const others = Array.from({ length: 6 }, () => comesLater(() => load()));
  banner.arrive();
  await settled();
  expect(load).not.toHaveBeenCalled();
  avatar.getLost();
  await settled();
  expect(load).toHaveBeenCalledTimes(4);

  others[4](); // not wanted any more
  const poster = coming();
  for (const end of ends) end();
  await settled();
  expect(load).toHaveBeenCalledTimes(4);
  poster.arrive();
  await settled();
  // Six waited, four were started and one was taken back, so the poster's arrival lets one more
  // begin: 4 + 1.
  expect(load).toHaveBeenCalledTimes(5);
});
