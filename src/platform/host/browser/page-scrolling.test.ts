import { afterEach, expect, it, vi } from 'vitest';
import { device } from '../../device';
import { scrollPages } from './page-scrolling';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

it('keeps the place of a page that a loader covers for long while its window changes', () => {
  vi.useFakeTimers();
  vi.spyOn(device, 'fillsWindow', 'get').mockReturnValue(true);
  let changeLength = () => {};
  class Lengths {
    constructor(notice: () => void) {
      changeLength = notice;
    }
    observe() {}
    disconnect() {
      changeLength = () => {};
    }
  }
  vi.stubGlobal('ResizeObserver', Lengths);
  const page = document.createElement('div');
  page.style.overflowY = 'auto';
  Object.defineProperty(page, 'scrollHeight', { value: 2000 });
  const loader = document.createElement('div');
  document.body.append(page, loader);
  let front = page;
  document.elementFromPoint = () => front;
  scrollPages();

  page.scrollTop = 1000;
  window.dispatchEvent(new Event('resize'));
  front = loader;
  vi.advanceTimersByTime(5000);
  window.dispatchEvent(new Event('resize'));
  page.scrollTop = 0; // it was too short for a moment
  changeLength();
  expect(page.scrollTop).toBe(1000);

  front = page;
  vi.advanceTimersByTime(5000);
  page.scrollTop = 0;
  changeLength();
  expect(page.scrollTop).toBe(0);
});
