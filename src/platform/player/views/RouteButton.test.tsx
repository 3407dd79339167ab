/*
 * Runs the button and the sender module together, once in a browser that offers
 * PresentationRequest and once in one that doesn't.
 */
import { render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';

afterEach(() => {
  // Modules keep their state between imports, so the second case has to load them afresh.
  vi.unstubAllGlobals();
  vi.resetModules();
});

it.each([
  ['shows, with its background, before any display is known', true],
  ['stays away from browsers that can’t use other displays', false],
])('%s', async (_, canCast) => {
  // It stays false: the button shows although no display was found.
  const found = Object.assign(new EventTarget(), { value: false });
  const Request = class {
    getAvailability = async () => found;
  };
  vi.stubGlobal('PresentationRequest', canCast ? Request : undefined);
  const { RouteButton } = await import('./RouteButton');
  const { castModule } = await import('../cast/sender');
  render(<RouteButton accessibilityLabel="Cast" />);
  expect(screen.queryAllByRole('button', { name: 'Cast' })).toHaveLength(canCast ? 1 : 0);
  expect(await castModule().isChromeCastButtonAvailable()).toBe(canCast);
});
