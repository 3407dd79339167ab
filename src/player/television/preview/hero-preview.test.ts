import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer } from '../../../../test/playing';
import { adaptResource, type ResourceRecord } from '../../../api';
import { resetFocusedResource, setFocusedResource, store, updateEnableVideoPreview } from '../../../store';
import type { ActiveScreen } from '../../../types';
import { HeroPreview } from './hero-preview';

const [ferry, island] = ['ferry', 'island'].map((id) => adaptResource({ id, cty: 'movie' } as never) as ResourceRecord);

let preview: HeroPreview;
const focus = (record: ResourceRecord) => {
  store.dispatch(setFocusedResource(record));
  preview.follow(record);
};
/** What plays now, if anything does. */
const playing = () => {
  const { record, isPlayerShown } = preview.state.getState();
  return isPlayerShown ? record?.id : undefined;
};
const banner = () => store.getState().playerPreview.isBannerActive;
const open = (screen: ActiveScreen, own?: ResourceRecord) => preview.changeScreen(screen, own);

beforeEach(() => {
  vi.useFakeTimers();
  store.dispatch(resetFocusedResource());
  configurePlayer({ playerAdditionalOptions: { enableHeroVideoPreview: ['home', 'details'] } as never });
  preview = new HeroPreview(() => {});
  open('home');
});
afterEach(() => {
  preview.close();
  vi.useRealTimers();
});

it('plays nothing for a viewer who passes by, and the record on which they stay', () => {
  for (const record of [ferry, island, ferry]) {
    focus(record);
    vi.advanceTimersByTime(1900);
    expect([playing(), banner()]).toEqual([undefined, true]);
  }
  vi.advanceTimersByTime(100);
  expect(playing()).toBe('ferry');
});

it('goes on behind the page of its title, and stops for that of another', () => {
  focus(ferry);
  vi.advanceTimersByTime(2000);
  open('details', ferry);
  expect(playing()).toBe('ferry');
  open('home');
  expect(playing()).toBe('ferry');
  open('details', island);
  expect(playing()).toBeUndefined();
  vi.advanceTimersByTime(2000);
  expect(playing()).toBe('island');
});

it('rests on other pages, and comes back from the player as it was left', () => {
  focus(ferry);
  vi.advanceTimersByTime(2000);
  open('others');
  vi.advanceTimersByTime(5000);
  expect(store.getState().playerPreview).toMatchObject({ enablePreview: false, enableVideoPreview: false });
  open('details', ferry);
  store.dispatch(updateEnableVideoPreview({ enableVideoPreview: false }));
  open('player');
  open('details', ferry);
  vi.advanceTimersByTime(5000);
  expect([playing(), banner()]).toEqual([undefined, true]);
  preview.replace(island);
  vi.advanceTimersByTime(2000);
  expect(playing()).toBe('island');
});

it('gives way to the picture when its film fails', () => {
  focus(ferry);
  vi.advanceTimersByTime(2000);
  preview.hearPlayer({ name: 'playbackStarted', value: true });
  expect(banner()).toBe(false);
  preview.hearPlayer({ name: 'playbackError', value: {} });
  expect([playing(), banner()]).toEqual([undefined, true]);
});
