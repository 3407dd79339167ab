import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ResourceRecord } from '../../../api';
import { PlaybackSource } from '../player-rules';
import { resolvePlaybackSource } from './playback-source';
import { judge } from './verdict';

const HOUR_MS = 3_600_000;
const NOW = Date.UTC(2027, 0, 1, 12);
const at = (hours: number) => new Date(NOW + hours * HOUR_MS);
beforeEach(() => void vi.useFakeTimers({ now: NOW }));
afterEach(() => void vi.useRealTimers());

const event = (start: number, end: number, more: Partial<ResourceRecord> = {}) =>
  ({
    id: 'match',
    contentType: 'liveevent',
    eventStartDate: at(start),
    eventEndDate: at(end),
    ...more,
  }) as ResourceRecord;
const airing = (start: number, end: number, more: Partial<ResourceRecord> = {}) =>
  ({
    id: 'show',
    contentType: 'airing',
    scheduledStartDate: at(start),
    scheduledEndDate: at(end),
    ...more,
  }) as ResourceRecord;
const recorded = { isDvrEnabled: true };
const keptFor = (hours: number) =>
  ({ channelInfo: { dvrEnabled: true, dvrDurationSeconds: hours * 3600 } }) as Partial<ResourceRecord>;
const { Details, EPG } = PlaybackSource;

it.each<[string, ResourceRecord, PlaybackSource | undefined, string]>([
  ['an event to come', event(1, 2), undefined, 'slate'],
  ['an event on air', event(-1, 1), undefined, 'play'],
  ['an event on air that has a beginning to go back to', event(-1, 1, recorded), undefined, 'slate'],
  ['an event over, and recorded', event(-2, -1, { ...recorded, eventReplayEndDate: at(5) }), undefined, 'play'],
  ['an event whose recording is gone', event(-9, -8, { ...recorded, eventReplayEndDate: at(-1) }), undefined, 'slate'],
  ['a programme to come', airing(1, 2), Details, 'slate'],
  ['a programme to come that a rail shows', airing(1, 2), undefined, 'slate'],
  ['a programme on air with a beginning', airing(-1, 1, recorded), Details, 'slate'],
  ['a programme on air that a rail shows', airing(-1, 1, recorded), undefined, 'play'],
  ['a programme of unknown times', { id: 'show', contentType: 'airing' } as ResourceRecord, undefined, 'play'],
  ['a programme over, and recorded', airing(-2, -1, recorded), Details, 'play'],
  ['a programme over, and not recorded', airing(-2, -1), undefined, 'slate'],
  ['a programme over, and still recorded', airing(-3, -2, keptFor(3)), undefined, 'play'],
  ['a programme whose recording is gone', airing(-5, -4, keptFor(3)), undefined, 'slate'],
  ['a programme pressed in the guide', airing(-1, 1, recorded), EPG, 'play'],
  ['a channel above the guide whose programme has just ended', airing(-2, -1), EPG, 'play'],
  ['a film', { id: 'film', contentType: 'movie' } as ResourceRecord, Details, 'play'],
  ['a sports show', { id: 'magazine', contentType: 'sportshow' } as ResourceRecord, undefined, 'play'],
  [
    'a series that nobody has named an episode of',
    { id: 's', contentType: 'tvseries' } as ResourceRecord,
    Details,
    'error',
  ],
])('%s', (_, item, source, verdict) => {
  expect(judge({ item }, resolvePlaybackSource(source, item, undefined))).toBe(verdict);
});

it('lets a viewer choose how to join the episode on air that a series goes on with', () => {
  expect(judge({ item: airing(-1, 1), isChosen: true }, undefined)).toBe('slate');
});
