import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import type { ResourceMarker } from '../../api';
import { playerAdsStore } from '../store/ads-store';
import type { PlayerStoreState } from '../store/player-state';
import { playerStore } from '../store/player-store';
import { usePostPlayStore } from '../up-next/post-play-store';
import { useShowSkipMarker } from './use-show-skip-marker';

const intro: ResourceMarker = { type: 'skipintro', startTime: 30, endTime: 90 };
const recap: ResourceMarker = { type: 'skiprecap', startTime: 80, endTime: 120 };
const end: ResourceMarker = { type: 'postplay', startTime: 85, endTime: 200 };
const markers = [end, intro, recap];

beforeEach(() => {
  playerAdsStore.getState().reset();
  usePostPlayStore.setState(usePostPlayStore.getInitialState(), true);
  playerStore.setState({ ...playerStore.getInitialState(), playbackState: 'STARTED' }, true);
});

it.each<[string, Partial<PlayerStoreState>, ResourceMarker | undefined]>([
  ['nothing before the intro', { currentPosition: 29_999 }, undefined],
  ['the intro from its start', { currentPosition: 30_000 }, intro],
  ['the intro first where two overlap', { currentPosition: 89_999 }, intro],
  ['the recap from the end of the intro', { currentPosition: 90_000 }, recap],
  ['the intro while the film waits in it', { currentPosition: 40_000, playbackState: 'PAUSED' }, intro],
  ['nothing while the film loads', { currentPosition: 40_000, playbackState: 'LOADING' }, undefined],
  ['nothing after the end', { currentPosition: 40_000, isPlaybackEnded: true }, undefined],
  ['what the viewer goes to', { currentPosition: 0, isSeeking: true, seekedPosition: 40_000 }, intro],
])('offers %s', (_, state, marker) => {
  playerStore.setState(state);
  expect(renderHook(() => useShowSkipMarker(markers)).result.current.skipMarker).toBe(marker);
});

it('stays out of the way of advertisements and of what comes next', () => {
  const { result } = renderHook(() => useShowSkipMarker(markers));
  act(() => playerStore.setState({ currentPosition: 86_000 }));
  expect(result.current).toMatchObject({ skipMarker: intro, nonDisplaySkipMarker: end });
  act(() => playerAdsStore.getState().onAdBreakStart({}));
  expect(result.current.skipMarker).toBeUndefined();
  act(() => playerAdsStore.getState().onAdBreakEnd());
  expect(result.current.skipMarker).toBe(intro);
  act(() => usePostPlayStore.setState({ postPlayThresholdReached: true, postPlayDismissed: false }));
  expect(result.current.skipMarker).toBeUndefined();
  act(() => usePostPlayStore.setState({ postPlayDismissed: true }));
  expect(result.current.skipMarker).toBe(intro);
});
