/*
 * Plays the carousel as on a television, with fake timers, and follows the focus from the first
 * banner over the second and the copy back to the first. Card turns a focus request into DOM
 * focus, which calls onFocus and so lets the row go round.
 */
import { act, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { containerOf } from '../../../../test/containers';
import { renderThemed } from '../../../../test/themed';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import { useDrawerStore } from '../../shared/drawer-store';
import { KsLoopCarousel } from './KsLoopCarousel';

/** A card whose focus comes from its handle, as on a television. */
function Card({ id, setRef, onFocus, cardStyle }: KsResourceCardProps) {
  const focus = () => onFocus?.({ cardStyle });
  return (
    <button
      type="button"
      ref={(button) =>
        setRef?.(button && (Object.assign(button, { requestTVFocus: () => button.focus() } as object) as never))
      }
      onFocus={focus}
    >
      {id}
    </button>
  );
}
const cards = () => screen.getAllByRole('button').filter(({ tagName }) => tagName === 'BUTTON');
const focusedCard = () => cards().indexOf(document.activeElement as HTMLElement);
/** Whether the row leaves its scrolling to the carousel alone. */
const isLocked = () => {
  // A list with scrollEnabled off has touch-action none on one of the boxes around its cards.
  for (let box = cards()[0].parentElement; box; box = box.parentElement) {
    if (getComputedStyle(box).touchAction === 'none') return true;
  }
  return false;
};
const wait = (ms: number) => act(() => vi.advanceTimersByTime(ms));
const openDrawer = (drawerStatus: 'open' | 'closed') => act(() => useDrawerStore.setState({ drawerStatus }));

beforeEach(() => {
  vi.useFakeTimers();
  history.replaceState(null, '', '/?device=tv&system=ios');
  // Lands at once, even when the scroll is animated, and fires the event through which the row
  // learns its new place.
  HTMLElement.prototype.scroll = function scroll(this: HTMLElement, to?: ScrollToOptions | number) {
    if (typeof to === 'object' && to.left !== undefined) this.scrollLeft = to.left;
    this.dispatchEvent(new Event('scroll'));
  } as typeof HTMLElement.prototype.scroll;
});
afterEach(() => {
  vi.useRealTimers();
  history.replaceState(null, '', '/?device=phone');
});

it('moves the focus round by itself, but not while the menu is open', () => {
  renderThemed(
    <KsLoopCarousel
      data={containerOf(['a', 'b'], { cardTemplate: 'cardTemplate1' })}
      listWidth={400}
      CustomRenderItem={Card}
      autoPlay
      isHeroVisible
    />,
  );
  expect(cards().map(({ textContent }) => textContent)).toEqual(['a', 'b', 'a']);
  act(() => cards()[0].focus());
  openDrawer('open');
  wait(10_000);
  expect(focusedCard()).toBe(0);

  openDrawer('closed');
  // Closing the menu starts a whole period: the row moves at 3000 and the focus follows 50 later.
  // Scrolling stays locked for another 100.
  wait(3050);
  expect(focusedCard()).toBe(1);
  expect(isLocked()).toBe(true);
  wait(100);
  expect(isLocked()).toBe(false);
  // The second turn comes at 6000 and focuses the copy at 6050. The copy hands the focus to the
  // real banner 100 later.
  wait(2900);
  expect(focusedCard()).toBe(2);
  wait(100);
  expect(focusedCard()).toBe(0);
});
