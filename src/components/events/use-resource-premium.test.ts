/*
 * Exercises the entitlement question from both ends: the hook emits it, and an answerer registered
 * by a test replies through the callback. The emitter is shared by the tests, so a test that
 * registers handlers has to unbind them before it ends, or its answers would leak into the next
 * one.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import type { ResourceRecord } from '../../api';
import { RNComponentsEvents, RNComponentsGlobalEventsType } from './rn-components-events';
import { useResourcePremium } from './use-resource-premium';

const QUESTION = RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS;
const film = { id: 'film', entitlements: ['gold'] } as ResourceRecord;
const free = { id: 'free' } as ResourceRecord;

/**
 * An empty entitlement list gives isPremium false but isEntitled true, since every() holds for no
 * elements.
 */
const answerWith = (owned: string[]) =>
  RNComponentsEvents.on(QUESTION, ({ entitlements = [] }, answer) =>
    answer({ isPremium: entitlements.length > 0, isEntitled: entitlements.every((id) => owned.includes(id)) }),
  );

it('keeps its first answer until somebody answers', () => {
  const { result } = renderHook(() => useResourcePremium(film));
  expect(result.current).toEqual({ isPremium: false, isEntitled: false });
});

it('asks once for each record, and again after a purchase', () => {
  const unbind = answerWith([]);
  const asked = vi.spyOn(RNComponentsEvents, 'emit');
  const { result, rerender, unmount } = renderHook(useResourcePremium, { initialProps: film });
  expect(result.current).toEqual({ isPremium: true, isEntitled: false });
  rerender(film);
  // The same record object leaves the effect's dependencies unchanged, so the rerender emits
  // nothing.
  expect(asked).toHaveBeenCalledTimes(1);

  let unbindNext = () => {};
  // The record stays the same here, so only the changed registration can make the hook ask again;
  // act() flushes that render and its effect before the check.
  act(() => {
    unbind();
    unbindNext = answerWith(['gold']);
  });
  expect(result.current).toEqual({ isPremium: true, isEntitled: true });

  rerender(free);
  expect(result.current).toEqual({ isPremium: false, isEntitled: true });
  unmount();
  unbindNext();
});

it('calls handlers in order and unbinds one registration at a time', () => {
  const calls: string[] = [];
  const first = () => void calls.push('first');
  const unbind = [first, first, () => void calls.push('last')].map((handler) =>
    RNComponentsEvents.on(QUESTION, handler),
  );
  // The second call must do nothing: the same function was registered twice, and its other
  // registration has to survive.
  unbind[0]();
  unbind[0]();
  RNComponentsEvents.emit(QUESTION, film, () => {});
  expect(calls).toEqual(['first', 'last']);
  for (const stop of unbind) stop();
});
