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

const pressing = (key: string) => () => fireEvent.keyDown(screen.getByLabelText('Menu'), { key });

it.each([
  ['Enter', 'Card', pressing('Enter')],
  ['an arrow', 'Menu', pressing('ArrowDown')],
  ['a mouse', 'Search', () => fireEvent.mouseDown(screen.getByLabelText('Search'))],
])('gives a page the focus that it has asked for, when %s comes between, to: %s', (_, holder, act) => {
  vi.useFakeTimers();
  history.replaceState(null, '', '/?device=tv&system=android');
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 10, 10));
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(10);
  const page = createRef<View & FocusGuideMethods>();
  render(
    <>
      <Pressable role="button" aria-label="Search" />
      <Pressable role="button" aria-label="Menu" />
      <FocusGuide ref={page}>
        <Pressable role="button" aria-label="Card" />
      </FocusGuide>
    </>,
  );
  screen.getByLabelText('Menu').focus();
  page.current?.requestTVFocus();
  act();
  vi.advanceTimersByTime(100);
  expect(document.activeElement?.getAttribute('aria-label')).toBe(holder);
});
