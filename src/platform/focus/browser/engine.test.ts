import { fireEvent } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startFocusEngine } from './engine';

// Things lie below each other, in the order of the page.
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    return new DOMRect(0, 100 * [...document.querySelectorAll('[tabindex]')].indexOf(this), 90, 90);
  });
  startFocusEngine();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  document.body.innerHTML = '';
});

const add = (name: string) => {
  const element = Object.assign(document.createElement('div'), { id: name, tabIndex: 0 });
  document.body.append(element);
  return element;
};

it.each([
  ['counts when a page has just opened whose rest comes in a moment', 200, 300, 'rail'],
  ['is over when that takes longer', 200, 1500, 'banner'],
  ['is over at once on a page that has been open for a while', 3000, 100, 'banner'],
])('a key towards an empty side %s', (_, pressedAfter, comesAfter, holder) => {
  add('banner').focus();
  vi.advanceTimersByTime(pressedAfter);
  fireEvent.keyDown(document.activeElement as Element, { key: 'ArrowDown' });
  vi.advanceTimersByTime(comesAfter);
  add('rail');
  vi.advanceTimersByTime(3000);
  expect(document.activeElement?.id).toBe(holder);
});

it('counts each key that comes before the focus is where it belongs', () => {
  const press = (key: string) => {
    fireEvent.keyDown(document.activeElement as Element, { key });
    fireEvent.keyUp(document.activeElement as Element, { key });
    vi.advanceTimersByTime(50);
  };
  press('ArrowDown');
  const line = add('line that leads on');
  vi.spyOn(line, 'offsetHeight', 'get').mockReturnValue(1);
  line.focus();
  const banner = add('banner');
  press('ArrowDown');
  vi.advanceTimersByTime(200);
  expect(document.activeElement).toBe(line);
  banner.focus();
  add('first rail');
  vi.advanceTimersByTime(100);
  expect(document.activeElement?.id).toBe('first rail');
  add('second rail');
  add('third rail');
  vi.advanceTimersByTime(3000);
  expect(document.activeElement?.id).toBe('second rail');
});
