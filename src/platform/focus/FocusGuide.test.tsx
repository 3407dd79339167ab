import { fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { type FocusGuideMethods, Pressable, type View } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { FocusGuide } from './FocusGuide';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  history.replaceState(null, '', '/');
});

it.each([
  ['Enter', 'Card'],
  ['ArrowDown', 'Menu'],
])('gives a page the focus that it has asked for, when %s comes between, to: %s', (key, holder) => {
  vi.useFakeTimers();
  history.replaceState(null, '', '/?device=tv&system=android');
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 10, 10));
  const page = createRef<View & FocusGuideMethods>();
  render(
    <>
      <Pressable role="button" aria-label="Menu" />
      <FocusGuide ref={page}>
        <Pressable role="button" aria-label="Card" />
      </FocusGuide>
    </>,
  );
  const menu = screen.getByLabelText('Menu');
  menu.focus();
  page.current?.requestTVFocus();
  fireEvent.keyDown(menu, { key });
  vi.advanceTimersByTime(100);
  expect(document.activeElement?.getAttribute('aria-label')).toBe(holder);
});
