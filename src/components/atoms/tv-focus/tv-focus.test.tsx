/*
 * Covers two television parts: the focus group's handle, with the native module absent, failing
 * and working, and the list row's look as focus comes and goes. The row is drawn with a real theme
 * and a television-sized window, and judged by its computed border colour and its icon.
 */
import { fireEvent, screen } from '@testing-library/react';
import { createRef } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { offerModule } from '../../../../test/native';
import { renderThemed, themeOf } from '../../../../test/themed';
import { type FocusGroupHandle, KsNativeFocusGuideWrapper } from './KsNativeFocusGuideWrapper';
import { KsTvVerticalListItem } from './KsTvVerticalListItem';

// The query has to be in place before anything is drawn, and is removed afterwards so that it
// doesn't carry over into other tests.
beforeEach(() => history.replaceState(null, '', '/?device=tv&system=ios'));
afterEach(() => history.replaceState(null, '', '/'));

it('answers whether a group could move focus, also where the native side fails', async () => {
  const group = createRef<FocusGroupHandle>();
  renderThemed(<KsNativeFocusGuideWrapper ref={group} />);
  // No module has been offered yet, and the answer is a plain false rather than undefined.
  expect(await group.current?.focusLastElement()).toBe(false);
  const broken = async () => Promise.reject(new Error('no view'));
  offerModule('RNFocusableWrapperViewManager', {
    focusLastElement: broken,
    focusFirstElement: async () => true,
    getLastFocusedInfo: broken,
  });
  // The group isn't drawn again after the offer, so this also relies on the module being looked up
  // at each call. The rejection arrives as false.
  expect(await group.current?.focusLastElement()).toBe(false);
  expect(await group.current?.focusFirstElement()).toBe(true);
  expect(await group.current?.getLastFocusedInfo()).toBeUndefined();
  // The object offered above has no such function. The error arises inside an async function and
  // is caught there, so the call itself returns normally.
  expect(() => group.current?.clearLastFocused()).not.toThrow();
});

it('marks the focused category with a bar and an icon', async () => {
  const onFocus = vi.fn();
  const drama = { title: 'Drama' };
  renderThemed(<KsTvVerticalListItem item={drama} index={3} onFocus={onFocus} />, {
    theme: await themeOf('wexa'),
    window: { width: 1920, height: 1080 },
  });
  const row = screen.getByRole('button');
  // Two steps up from the title, past the content row, is the element whose left border is the
  // bar.
  const box = screen.getByText('Drama').parentElement?.parentElement as HTMLElement;
  const bar = () => getComputedStyle(box).borderLeftColor;
  expect(bar()).toBe('rgba(0, 0, 0, 0)');
  fireEvent.focus(row);
  expect(onFocus).toHaveBeenCalledExactlyOnceWith(drama, 3);
  expect(bar()).toBe('rgb(7, 120, 214)');
  expect(screen.getByTestId('icon:ic_chevron_right')).toBeTruthy();
  fireEvent.blur(row);
  // `queryByTestId` gives null for a missing element, where `getByTestId` would throw.
  expect(screen.queryByTestId('icon:ic_chevron_right')).toBeNull();
});
