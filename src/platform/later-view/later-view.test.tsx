/*
 * Checks that a failed load costs one drawing only.
 */
import { act, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { laterView } from '.';

it('leaves its place empty when its code cannot be had, and tries again with the next one', async () => {
  const load = vi.fn(async () => ({ title }: { title: string }) => <p>{title}</p>);
  load.mockRejectedValueOnce(new TypeError('Failed to fetch dynamically imported module'));
  const View = laterView(load);
  const draw = async () => {
    const { container } = await act(async () => render(<View title="Film" />));
    return container.textContent;
  };
  // The first load rejects and leaves '', the second gives 'Film', and the third drawing reuses
  // that result: two loads for three drawings.
  expect([await draw(), await draw(), await draw()]).toEqual(['', 'Film', 'Film']);
  expect(load).toHaveBeenCalledTimes(2);
});
