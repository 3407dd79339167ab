import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { MovingView } from './MovingView';

it('gives the browser times and key frames as it reads them', () => {
  const animationName = { from: { width: 0 } };
  render(
    <MovingView
      testID="moving"
      style={[
        { opacity: 0.5 },
        { transitionProperty: 'opacity', transitionDuration: 300, transitionDelay: 50, animationName },
      ]}
    />,
  );
  const {
    opacity,
    transitionDuration,
    transitionDelay,
    animationName: frames,
  } = getComputedStyle(screen.getByTestId('moving'));
  expect({ opacity, transitionDuration, transitionDelay }).toEqual({
    opacity: '0.5',
    transitionDuration: '300ms',
    transitionDelay: '50ms',
  });
  expect(frames).toMatch(/^r-animation-/);
});
