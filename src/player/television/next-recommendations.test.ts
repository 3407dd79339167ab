import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { adaptResource, type ResourceRecord } from '../../api';
import { playerAdsStore } from '../store/ads-store';
import { playerStore } from '../store/player-store';
import { NextRecommendations, type WhatComesNext } from './next-recommendations';

const record = (id: string, fields: object = {}) =>
  adaptResource({ id, cty: 'tvepisode', stl_id: 'lights', ...fields } as never) as ResourceRecord;
const [first, second] = [record('e1'), record('e2')];
const film = record('film', { cty: 'movie', stl_id: undefined });
const HOUR_MS = 3_600_000;
const overlayProps = { autoPlayCountDownInSeconds: 5, postPlayThresholdInPercent: 95 };

let next: NextRecommendations;
let end: () => void;
const at = (currentPosition: number, duration = HOUR_MS) => playerStore.setState({ currentPosition, duration });
const state = () => next.state.getState();
const begin = (given: Partial<WhatComesNext> = {}) =>
  next.configure({ resource: first, overlayProps, upNextItem: second, ...given });

beforeEach(() => {
  vi.useFakeTimers();
  playerStore.setState(playerStore.getInitialState(), true);
  playerAdsStore.getState().reset();
  next = new NextRecommendations();
  end = next.mount();
});
afterEach(() => {
  end();
  vi.useRealTimers();
});

describe('the end is near', () => {
  const marker = (startTime: number) => ({ markers: [{ type: 'postplay', startTime, endTime: 3600 }] });
  it.each<[string, Partial<WhatComesNext>, number | undefined]>([
    ['at the given percentage', {}, 180],
    ['at a fraction', { overlayProps: { postPlayThresholdInPercent: 0.95 } }, 180],
    ['at the last hundredth', { overlayProps: undefined }, 36],
    ['where the credits begin', { resource: { ...first, ...marker(3540) } as ResourceRecord }, 60],
    ['not at credits that begin with the film', { resource: { ...first, ...marker(0) } as ResourceRecord }, 180],
    ['never in a trailer', { resource: record('t', { cty: 'trailer' }) }, undefined],
    ['never when nothing follows', { upNextItem: undefined, recommendations: [] }, undefined],
  ])('%s', (_, given, secondsLeft) => {
    begin(given);
    const isReachedAt = (left: number) => {
      at(HOUR_MS - left * 1000);
      return playerStore.getState().isPostPlayThresholdReached;
    };
    if (secondsLeft === undefined) return expect(isReachedAt(0)).toBe(false);
    expect([isReachedAt(secondsLeft + 1), isReachedAt(secondsLeft), isReachedAt(secondsLeft + 1)]).toEqual([
      false,
      true,
      false,
    ]);
  });
});

it('counts down to the next episode once it is offered, rests while the viewer goes back, and stops at 0', () => {
  begin();
  at(HOUR_MS - 100_000);
  vi.advanceTimersByTime(9000);
  next.offer();
  vi.advanceTimersByTime(2000);
  expect(state()).toEqual({ showOverlay: true, countdown: 3 });
  at(0);
  vi.advanceTimersByTime(9000);
  expect(state().countdown).toBe(3);
  at(HOUR_MS - 100_000);
  vi.advanceTimersByTime(9000);
  expect(state().countdown).toBe(0);
});

it('counts after an end that came before the length was known', () => {
  begin();
  next.offer();
  playerStore.getState().updatePlaybackEnd({ isPlaybackEnded: true });
  vi.advanceTimersByTime(2000);
  expect(state()).toEqual({ showOverlay: true, countdown: 3 });
});

it('stands still after the viewer has said no, and behind an advertisement', () => {
  begin();
  at(HOUR_MS - 100_000);
  next.offer();
  vi.advanceTimersByTime(2000);
  next.stopCountdown();
  vi.advanceTimersByTime(9000);
  expect(state().countdown).toBe(3);
  at(0);
  at(HOUR_MS - 100_000);
  vi.advanceTimersByTime(9000);
  expect(state().countdown).toBe(3);
  playerAdsStore.getState().onAdBreakStart({});
  vi.advanceTimersByTime(9000);
  expect(state()).toEqual({ showOverlay: false, countdown: 5 });
});

it('counts from its beginning when it is offered again after an advertisement', () => {
  begin();
  at(HOUR_MS - 100_000);
  next.offer();
  vi.advanceTimersByTime(2000);
  playerAdsStore.getState().onAdBreakStart({});
  vi.advanceTimersByTime(9000);
  playerAdsStore.getState().onAdBreakEnd();
  vi.advanceTimersByTime(9000);
  expect(state()).toEqual({ showOverlay: true, countdown: 5 });
  next.offer();
  vi.advanceTimersByTime(2000);
  expect(state().countdown).toBe(3);
});

it('waits for the end of what is live, whose newest picture is always the last', () => {
  playerStore.getState().updateIsLive(true);
  begin({ resource: film, recommendations: [second], upNextItem: undefined });
  at(HOUR_MS);
  expect(state().showOverlay).toBe(false);
  playerStore.getState().updatePlaybackEnd({ isPlaybackEnded: true });
  expect(state().showOverlay).toBe(true);
});

it('counts for episodes of the same series and for films alone', () => {
  begin({ upNextItem: record('other', { stl_id: 'another' }) });
  at(HOUR_MS - 100_000);
  next.offer();
  vi.advanceTimersByTime(3000);
  expect(state()).toEqual({ showOverlay: true, countdown: 5 });
  begin({ resource: film, upNextItem: { ...film, id: 'sequel' } as ResourceRecord });
  vi.advanceTimersByTime(3000);
  expect(state().countdown).toBe(2);
});

it('leaves the film above alone, whose end may be near while its own is not', () => {
  const above = new NextRecommendations();
  const endAbove = above.mount();
  begin({ recommendations: [], upNextItem: undefined });
  playerStore.setState({ resource: film });
  above.configure({ resource: film, recommendations: [first] });
  at(HOUR_MS);
  expect([above.state.getState().showOverlay, state().showOverlay]).toEqual([true, false]);
  endAbove();
});
