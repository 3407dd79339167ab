/*
 * Checks when usePageWidth takes over a new width, with a mocked window and a hand-made navigation
 * object. Window and dimensions store are changed apart from each other: the store learns of the
 * window when settle runs.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { useDimensionsStore } from '../../utils';
import { usePageWidth } from './use-page-width';

const upright = { width: 412, height: 917, scale: 1, fontScale: 1 };
const onItsSide = { ...upright, width: 917, height: 412 };
afterEach(() => vi.restoreAllMocks());

it('leaves a covered page as it is while a film lies on its side, and follows what has changed for good', () => {
  const window = vi.spyOn(Dimensions, 'get').mockReturnValue(upright);
  const settle = () => act(useDimensionsStore.getState().initializeDimensions);
  settle();
  let isFocused = true;
  let focus = () => {};
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      focus = listener;
      return () => {};
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation as never}>{children}</NavigationContext>
  );
  // Gets an entry at each drawing, so the expected arrays rule out needless drawings too.
  const drawn: number[] = [];
  renderHook(() => drawn.push(usePageWidth()), { wrapper });

  isFocused = false;
  window.mockReturnValue(onItsSide);
  settle();
  // The film has closed: the window stands upright again, the store doesn't know yet.
  window.mockReturnValue(upright);
  // On focus the store still says 917 while the window says 412; going by the store would add a
  // drawing at 917.
  isFocused = true;
  act(focus);
  settle();
  expect(drawn).toEqual([412]);

  isFocused = false;
  window.mockReturnValue(onItsSide);
  settle();
  // This time the window is still 917 wide on focus, so the new width is taken.
  isFocused = true;
  act(focus);
  expect(drawn).toEqual([412, 917]);
});
