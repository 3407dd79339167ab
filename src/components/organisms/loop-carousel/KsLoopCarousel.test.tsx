import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { containerOf } from '../../../../test/containers';
import { renderThemed } from '../../../../test/themed';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import { KsLoopCarousel, type KsLoopCarouselProps } from './KsLoopCarousel';

const Card = ({ id }: KsResourceCardProps) => <span title="banner">{id}</span>;
const cardStyle = { cardTemplate: 'cardTemplate1', resourceSeparatorWidth: 'xxs' } as const;
/** 400 wide without insets: a banner and its gap. */
const STEP = 400;
/** Until the row counts as resting and has gone on to the real banner. */
const REST_MS = 500;

let row: HTMLElement;
/** jsdom scrolls nothing: the position is kept here, and reported as a browser would. */
function scrollTo(place: number) {
  row.scrollLeft = place * STEP;
  fireEvent.scroll(row);
}
const place = () => row.scrollLeft / STEP;
const finger = { touches: [{ identifier: 0, force: 0 }], changedTouches: [{ identifier: 0, force: 0 }] };
const wait = (ms: number) => act(() => vi.advanceTimersByTime(ms));

function draw(ids: string[], props: Partial<KsLoopCarouselProps> = {}) {
  const carousel = (more: Partial<KsLoopCarouselProps> = {}) => (
    <KsLoopCarousel
      data={containerOf(ids, cardStyle, { lo: 'banner' })}
      listWidth={STEP}
      CustomRenderItem={Card}
      {...props}
      {...more}
    />
  );
  const { rerender } = renderThemed(carousel());
  const banners = screen.getAllByTitle('banner');
  row = banners[0].parentElement?.parentElement?.parentElement?.parentElement as HTMLElement;
  return { redraw: (more: Partial<KsLoopCarouselProps>) => rerender(carousel(more)) };
}

beforeEach(() => {
  vi.useFakeTimers();
  HTMLElement.prototype.scroll = function scroll(this: HTMLElement, to?: ScrollToOptions | number) {
    if (typeof to === 'object' && to.left !== undefined) this.scrollLeft = to.left;
    this.dispatchEvent(new Event('scroll'));
  } as typeof HTMLElement.prototype.scroll;
});
afterEach(() => vi.useRealTimers());

it('begins with the first banner, beside a copy of the last one', () => {
  draw(['a', 'b', 'c']);
  const drawn = () => screen.getAllByTitle('banner').map(({ textContent }) => textContent);
  // Those out of view leave the line to the pictures in view.
  expect(drawn()).toEqual(['c', 'a', 'b']);
  expect(place()).toBe(1);
  fireEvent.touchStart(row, finger);
  expect(drawn()).toEqual(['c', 'a', 'b', 'c', 'a']);
  // Keyboards and screen readers meet every banner once.
  const reachable = screen.getAllByTitle('banner').filter((banner) => !banner.closest('[inert][aria-hidden="true"]'));
  expect(reachable.map(({ textContent }) => textContent)).toEqual(['a', 'b', 'c']);
});

it('goes on from a copy to the real banner once it rests there', () => {
  draw(['a', 'b', 'c']);
  scrollTo(0);
  wait(200);
  expect(place()).toBe(0);
  wait(REST_MS);
  expect(place()).toBe(3);
  scrollTo(4);
  // A tap counts meanwhile.
  const canBeTapped = () => screen.getAllByTitle('banner').map((banner) => !banner.closest('[inert]'));
  expect(canBeTapped()).toEqual([false, true, true, true, true]);
  wait(REST_MS);
  expect(place()).toBe(1);
  expect(canBeTapped()).toEqual([false, true, true, true, false]);
});

it('stays where the viewer has moved on to, and under the finger', () => {
  draw(['a', 'b', 'c']);
  scrollTo(4);
  wait(200);
  scrollTo(3);
  wait(1000);
  expect(place()).toBe(3);

  fireEvent.touchStart(row, finger);
  scrollTo(4);
  wait(1000);
  expect(place()).toBe(4);
  fireEvent.touchEnd(row, { ...finger, touches: [] });
  wait(REST_MS);
  expect(place()).toBe(1);
});

it('moves by itself, all the way round', () => {
  draw(['a', 'b'], { autoPlay: true });
  const seen = [1, 2, 3].map(() => {
    wait(3000);
    return place();
  });
  expect(seen).toEqual([2, 3, 2]);
});

it('stops for a finger and out of view', () => {
  const { redraw } = draw(['a', 'b', 'c'], { autoPlay: true, isHeroVisible: true });
  fireEvent.touchStart(row, finger);
  wait(10_000);
  expect(place()).toBe(1);
  fireEvent.touchEnd(row, { ...finger, touches: [] });
  wait(2999);
  expect(place()).toBe(1);
  wait(1);
  expect(place()).toBe(2);

  redraw({ isHeroVisible: false });
  wait(10_000);
  expect(place()).toBe(2);
  redraw({ isHeroVisible: true });
  wait(3000);
  expect(place()).toBe(3);
});

it('has nowhere to go with a single banner', () => {
  draw(['a'], { autoPlay: true });
  expect(screen.getAllByTitle('banner')).toHaveLength(1);
  wait(10_000);
  expect(place()).toBe(0);
});
