import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { BookmarkConfig } from '../contract/configuration';
import { playerSession } from '../service/session';
import { Bookmarks } from './bookmarks';

const EPISODE: BookmarkConfig = {
  bookmarkAssetID: 'series',
  bookmarkSyncIntervalMs: 120_000,
  bookmarkServiceEndpoint: 'http://service',
  bookmarkDeleteThreshold: '95',
  thresholdPlaybackPositionMs: 80_000,
  episodeId: 'one',
  mode: 'EPISODE',
};
const NEXT = { itemId: 'series', seasonId: 'first', episodeId: 'two', mode: 'EPISODE', offset: 0 } as const;

const request = vi.spyOn(playerSession, 'request').mockResolvedValue({});
const kept = () => request.mock.calls.splice(0).map(([, , place]) => place);
const place = { positionMs: 0, durationMs: 100_000 };
const follow = (config: BookmarkConfig) => {
  const bookmarks = new Bookmarks(config, place);
  const at = (positionMs: number) => {
    place.positionMs = positionMs;
    bookmarks.listener.onProgressUpdate?.(positionMs, place.durationMs);
  };
  return { bookmarks, at };
};

beforeEach(() => {
  vi.useFakeTimers();
  place.positionMs = 0;
});
afterEach(() => {
  vi.useRealTimers();
});

it('keeps the place of an episode, and begins the next one when this was seen', () => {
  const { bookmarks, at } = follow(EPISODE);
  bookmarks.next = NEXT;
  bookmarks.listener.onStateChanged?.('PAUSED', 'INACTIVE', 'INACTIVE');
  expect(kept()).toEqual([]);

  at(1000);
  expect(kept()).toEqual([]);
  vi.advanceTimersByTime(120_000);
  at(60_000);
  expect(kept()).toEqual([{ itemId: 'one', offset: 60_000 }]);
  at(80_000);
  bookmarks.stop();
  expect(kept()).toEqual([
    { itemId: 'one', offset: undefined },
    { itemId: 'two', offset: 0 },
  ]);
  bookmarks.stop();
  expect(kept()).toEqual([]);
});

it('leaves a place that nobody could read until the film has come some minutes', () => {
  const { bookmarks, at } = follow({ bookmarkAssetID: 'film', bookmarkSyncIntervalMs: 1, isPlaceUnknown: true });
  place.durationMs = 3_600_000;
  for (const position of [60_000, 299_000, 301_000]) {
    vi.advanceTimersByTime(1000);
    at(position);
  }
  bookmarks.stop();
  place.durationMs = 100_000;
  expect(kept()).toEqual([{ itemId: 'film', offset: 301_000 }]);
});

it.each([
  ['95', 94_999, 94_999],
  ['95', 95_000, undefined],
  [undefined, 99_000, 99_000],
  [undefined, 100_000, undefined],
])('counts a film without credits as seen after %s percent (%d)', (bookmarkDeleteThreshold, position, offset) => {
  const { bookmarks, at } = follow({ bookmarkAssetID: 'film', bookmarkSyncIntervalMs: 0, bookmarkDeleteThreshold });
  at(position);
  expect(kept()).toEqual([]);
  bookmarks.stop();
  expect(kept()).toEqual([{ itemId: 'film', offset }]);
});
