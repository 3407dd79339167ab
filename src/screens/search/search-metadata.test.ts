import { afterEach, expect, it, vi } from 'vitest';
import { cardRecord } from '../../../test/card-records';
import { localizationSlice } from '../../localization';
import { getMetadata } from './search-metadata';

afterEach(() => void vi.useRealTimers());

const { strings } = localizationSlice.getInitialState();
const text = (path: string) => {
  const [group = '', key = ''] = path.split('.');
  return String((strings[group] as Record<string, unknown>)[key]);
};

it.each([
  ['a film', cardRecord({ r: 2024 }, { genres: ['Drama', 'Crime'], moods: ['Dark'] }), '2024 • Drama, Crime, Dark'],
  ['a film without kinds', cardRecord({ r: 2024 }), '2024'],
  ['a film without a year', cardRecord({}, { genres: ['Drama'] }), 'Drama'],
  ['a news clip', cardRecord({ cty: 'newsclip', pgm_sub_ty: 'Bulletin' }), 'Bulletin'],
  ['a competition', cardRecord({ cty: 'competition' }), 'Sport Competition'],
  ['a channel', cardRecord({ cty: 'channel' }), 'Channel'],
  [
    'an event that can be watched again',
    {
      ...cardRecord({ cty: 'liveevent' }),
      isDvrEnabled: true,
      eventStartDate: new Date(2024, 2, 9, 12),
      eventEndDate: new Date(2024, 2, 9, 14),
      eventReplayEndDate: new Date(2024, 2, 20),
    },
    'REPLAY • 9 Mar 2024',
  ],
])('says of %s what it is', (_, record, line) => {
  vi.useFakeTimers({ now: new Date(2024, 2, 10) });
  expect(getMetadata(record, text)).toBe(line);
});
