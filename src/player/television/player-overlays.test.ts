import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { adaptResource, type ResourceRecord } from '../../api';
import { playerAdsStore } from '../store/ads-store';
import { playerStore } from '../store/player-store';
import { PlayerOverlays } from './player-overlays';

const [film, other] = ['film', 'other'].map((id) => adaptResource({ id, cty: 'movie' } as never) as ResourceRecord);
let overlays: PlayerOverlays;
let close: () => void;
const shown = () => {
  vi.advanceTimersByTime(300);
  const { isPostPlayShown, isReplayShown } = overlays.state.getState();
  return { isPostPlayShown, isReplayShown };
};
const end = () => playerStore.getState().updatePlaybackEnd({ isPlaybackEnded: true });

beforeEach(() => {
  vi.useFakeTimers();
  playerStore.setState(playerStore.getInitialState(), true);
  playerAdsStore.getState().reset();
  overlays = new PlayerOverlays();
  close = overlays.mount();
  overlays.configure({ resource: film, recommendations: [other] });
  overlays.load();
  playerStore.setState({ currentPosition: 99_000, duration: 100_000 });
});
afterEach(() => {
  close();
  vi.useRealTimers();
});

it.each([
  ['brings back what follows after an advertisement, however short', false],
  ['offers the film once more to a viewer who had said no before it', true],
])('%s', (_, saysNo) => {
  expect(shown()).toEqual({ isPostPlayShown: true, isReplayShown: false });
  overlays.show();
  if (saysNo) overlays.dismiss(true);
  playerAdsStore.getState().onAdBreakStart({});
  expect(shown().isPostPlayShown).toBe(saysNo);
  playerAdsStore.getState().onAdBreakEnd();
  if (!saysNo) overlays.dismiss(true); // the shell answers only now: it was asked to make room
  end();
  expect(shown()).toEqual({ isPostPlayShown: true, isReplayShown: saysNo });
});
