import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer } from '../../../../test/playing';
import type { ResourceRecord } from '../../../api';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import { PlayerSDKInstance, playerAdsStore, playerStore } from '../../../player';
import { usePlayerSegmentAnalytics } from './use-player-segment-analytics';
import { useWatchReports } from './use-watch-reports';

const film = { id: 'film', contentType: 'movie' } as ResourceRecord;
const next = { id: 'next', contentType: 'movie' } as ResourceRecord;
const reports: string[] = [];
let emitter: ReturnType<typeof configurePlayer>;
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));

beforeEach(() => {
  vi.useFakeTimers();
  reports.length = 0;
  playerStore.setState({ ...playerStore.getInitialState(), resource: film }, true);
  playerAdsStore.setState(playerAdsStore.getInitialState(), true);
  emitter = configurePlayer();
  const helper = segmentAnalyticsPlayerHelper();
  vi.spyOn(helper, 'onVideoPlay').mockImplementation(() => void reports.push('play'));
  vi.spyOn(helper, 'onScrubJump').mockImplementation(() => void reports.push('jump'));
  vi.spyOn(helper, 'onVideoComplete').mockImplementation(() => void reports.push('complete'));
  vi.spyOn(helper, 'onVideoAbandon').mockImplementation((left) => void reports.push(`left ${left?.resource?.id}`));
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('reports a film as played once, after it has run for a second', () => {
  renderHook(usePlayerSegmentAnalytics);
  const to = (playbackState: 'STARTED' | 'PAUSED') => act(() => playerStore.setState({ playbackState }));
  to('STARTED');
  pass(900);
  to('PAUSED');
  pass(2000);
  expect(reports).toEqual([]);
  to('STARTED');
  pass(1000);
  to('PAUSED');
  to('STARTED');
  pass(5000);
  expect(reports).toEqual(['play']);
});

it('leaves out jumps during an advertisement', () => {
  renderHook(usePlayerSegmentAnalytics);
  const jump = () => PlayerSDKInstance.getPlayerLocalEventEmitter().emit('ScrubJump');
  jump();
  playerAdsStore.getState().onAdBreakStart({ duration: 1, totalAds: 1 });
  jump();
  expect(reports).toEqual(['jump']);
});

it('reports of each film either that it was left or that it was seen', () => {
  const { unmount } = renderHook(() => useWatchReports(true));
  emitter.emit('OnChangePlayingContent', { previousResource: film, newResource: next });
  expect(reports).toEqual([]); // it hadn't begun

  act(() => playerStore.setState({ playbackState: 'STARTED' }));
  emitter.emit('OnChangePlayingContent', { previousResource: film, newResource: next });
  act(() => playerStore.setState({ resource: next, isPlaybackEnded: true }));
  unmount();
  expect(reports).toEqual(['left film', 'complete']);
});
