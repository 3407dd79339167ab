/*
 * Checks how a progress bar turns its props into styles and how a switch reports a press. Both are
 * drawn with the theme and judged by the resulting DOM.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../test/themed';
import { KsProgressBar } from './KsProgressBar';
import { KsSwitch } from './KsSwitch';

const barOf = (testID: string) => screen.getByTestId(testID);
/**
 * Relies on the fill being the first element inside the bar.
 */
const fillOf = (testID: string) => barOf(testID).firstElementChild as HTMLElement;

it('fills a bar by its progress, in the looks of its record first', () => {
  const { rerender } = renderThemed(
    <>
      <KsProgressBar testID="free" progress={40} />
      <KsProgressBar testID="wide" progress={40} width={200} />
      <KsProgressBar testID="beyond" progress={120} animatedProgressBar />
      <KsProgressBar testID="record" progress={40} styleKey="vodProgressBarStyle" progressColor="primary" />
    </>,
  );
  expect(fillOf('free').style.width).toBe('40%');
  // With a width in numbers the fill is in pixels too: 40% of 200 is 80.
  expect(fillOf('wide').style.width).toBe('80px');
  // Progress beyond 100 is held at the full width.
  expect(fillOf('beyond').style.width).toBe('100%');
  // The colour of the style record wins over `progressColor`.
  expect(fillOf('record').style.backgroundColor).toBe('rgb(228, 33, 33)');
  rerender(<KsProgressBar testID="free" progress={50} position="absolute" yPosition="bottom" />);
  expect(getComputedStyle(barOf('free'))).toMatchObject({ bottom: '0px', left: '0px', right: '0px' });
});

it('tells the wanted value of a switch and keeps none itself', () => {
  const onValueChange = vi.fn();
  const { rerender } = renderThemed(<KsSwitch value={false} onValueChange={onValueChange} />);
  fireEvent.click(screen.getByRole('switch'));
  expect(onValueChange).toHaveBeenCalledExactlyOnceWith(true);
  // The prop is still false, so the switch must stay off until its parent passes the new value.
  expect(screen.getByRole('switch').getAttribute('aria-checked')).toBe('false');
  rerender(<KsSwitch value disabled onValueChange={onValueChange} />);
  fireEvent.click(screen.getByRole('switch'));
  // Still the one call from before: a disabled switch reports nothing.
  expect(onValueChange).toHaveBeenCalledOnce();
});
