/*
 * Tests the avatar through its public entry: the row it falls back to, and the main look with its
 * delayed focus and its children. The main look works with timers, so those tests run on a fake
 * clock that `wait` moves on, and the real clock is restored after each.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { KsProfileAvatar } from './KsProfileAvatar';

const AVATAR = { uri: 'https://images.example/ada.png' };
/**
 * Inside `act`, so that state set by a timer is rendered before the next check.
 */
const wait = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));

it('draws the row for a key that nothing is known of, in the looks of an empty record', () => {
  renderThemed(<KsProfileAvatar styleKey="unknown" avatar={AVATAR} title="Ada" subtitle="Adult" />);
  // 60 is the avatar's default size, which finds the picture's own box; the ring is its parent.
  const ring = document.querySelector('img')?.closest('[style*="width: 60px"]')?.parentElement as HTMLElement;
  expect(getComputedStyle(ring)).toMatchObject({ borderTopWidth: '1px', borderTopColor: 'rgba(0, 0, 0, 0)' });
  expect(screen.getByText('Adult')).toBeTruthy();
});

describe('the main look', () => {
  const main = (props: object) => <KsProfileAvatar styleKey="profileAvatarStyle2" title="Ada" {...props} />;
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it('draws no picture for an avatar without an address', () => {
    const picture = () => document.querySelector('[style*="left-radius: 204px"]');
    const { rerender } = renderThemed(main({ avatar: AVATAR }));
    expect(picture()).not.toBeNull();
    // A bare number is an image source without an address: the picture has to go while the name
    // stays.
    rerender(main({ avatar: 7 }));
    expect(picture()).toBeNull();
    expect(screen.getByText('Ada')).toBeTruthy();
  });

  it('serves its preferred focus once, also when the handler changes meanwhile', () => {
    const [first, second] = [vi.fn(), vi.fn()];
    const { rerender } = renderThemed(main({ hasPreferencedFocus: true, onFocus: first }));
    // Forgets calls made while mounting, so that only the delayed one counts.
    first.mockClear();
    wait(60);
    rerender(main({ hasPreferencedFocus: true, onFocus: second }));
    // By now 120 ms have passed since mounting but only 60 since the handler changed. A delay that
    // began anew with the change wouldn't have fired yet, so the one call shows that it ran on and
    // reached the newest handler.
    wait(60);
    expect(first).not.toHaveBeenCalled();
    expect(second).toHaveBeenCalledOnce();
    rerender(main({ hasPreferencedFocus: true, onFocus: first }));
    // Once served, another change of handler must not start the delay again.
    wait(200);
    expect(first).not.toHaveBeenCalled();
  });

  it("doesn't take its preferred focus back from a viewer who has moved on", () => {
    const onFocus = vi.fn();
    renderThemed(main({ hasPreferencedFocus: true, onFocus }));
    const avatar = screen.getByRole('button');
    fireEvent.focus(avatar);
    fireEvent.blur(avatar);
    // Drops the call from the viewer's own focus, so that any later one could come only from the
    // preferred focus.
    onFocus.mockClear();
    wait(200);
    expect(onFocus).not.toHaveBeenCalled();
  });

  it('shows what belongs to it while focus is inside, also on the way there', () => {
    renderThemed(main({ children: <button type="button">Edit</button> }));
    expect(screen.queryByText('Edit')).toBeNull();
    const avatar = screen.getByRole('button');
    fireEvent.focus(avatar);
    fireEvent.blur(avatar);
    // For these 40 ms focus is nowhere, as on the way from the picture to the button. The next
    // line would throw if the children had already gone.
    wait(40);
    fireEvent.focus(screen.getByText('Edit'));
    // Long enough for a closing begun at the first blur to run out. That the button is still found
    // next shows that its focus called the closing off.
    wait(100);
    fireEvent.blur(screen.getByText('Edit'));
    wait(40);
    expect(screen.getByText('Edit')).toBeTruthy();
    // Makes 60 ms since the button lost focus: the children outlast 40 ms but not 60.
    wait(20);
    expect(screen.queryByText('Edit')).toBeNull();
  });
});
