/*
 * Closes a component that uses the hook, with appController replaced by a mock, and counts what
 * has been called by then.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { appController } from '../app/app-controller';
import { useAppSessionCleanup } from './session-cleanup';

vi.mock('../app/app-controller', () => ({ appController: { cleanup: vi.fn() } }));

it('releases the application once its container closes, also when the caller’s own part fails', async () => {
  const first = vi.fn();
  const latest = vi.fn(() => Promise.reject(new Error('gone')));
  const { rerender, unmount } = renderHook(({ onCleanup }) => useAppSessionCleanup({ onCleanup }), {
    initialProps: { onCleanup: first as () => unknown },
  });
  // The hook reads the handler at closing time, so only the one from the last render may run.
  rerender({ onCleanup: latest });
  expect(appController.cleanup).not.toHaveBeenCalled();
  // cleanup awaits the rejecting handler first; the async act lets that settle before the calls
  // are counted.
  await act(async () => unmount());
  expect(first).not.toHaveBeenCalled();
  expect(latest).toHaveBeenCalledTimes(1);
  expect(appController.cleanup).toHaveBeenCalledTimes(1);
});
