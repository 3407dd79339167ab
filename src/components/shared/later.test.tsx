/*
 * Checks that `later` draws nothing or its placeholder while code is fetched, shares fetched code
 * between instances and recovers from a failed fetch. Loaders are local functions, so each test
 * decides whether one fails.
 */
import { act, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { later } from './later';

const Rail = ({ title }: { title: string }) => <p>{title}</p>;

it('is empty until its code is there, and then there at once', async () => {
  const Later = later(async () => Rail);
  const first = render(<Later title="Films" />);
  expect(first.container.textContent).toBe('');
  // Lets the pending promise settle, and the drawing that follows from it.
  await act(async () => {});
  expect(first.container.textContent).toBe('Films');
  expect(render(<Later title="Series" />).container.textContent).toBe('Series');
});

it('fetches its code once ahead of time, and again after a failure', async () => {
  const load = vi.fn(async () => Rail);
  // Only the first call fails. The second `prepare` succeeds and drawing reuses its result, hence
  // two calls.
  load.mockRejectedValueOnce(new Error('no connection'));
  const Later = later(load);
  Later.prepare();
  await act(async () => {});
  Later.prepare();
  await act(async () => {});
  expect(render(<Later title="Films" />).container.textContent).toBe('Films');
  expect(load).toHaveBeenCalledTimes(2);
});

it('shows its placeholder until code that could not be had is there', async () => {
  vi.useFakeTimers();
  const load = vi.fn(async () => Rail).mockRejectedValueOnce(new Error('no connection'));
  const Later = later(load, ({ title }) => <i>{title} …</i>);
  const { container } = render(<Later title="Films" />);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(container.innerHTML).toBe('<i>Films …</i>');
  // No retry shows after 1000 ms; by 3000 ms in all it has happened.
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(container.innerHTML).toBe('<p>Films</p>');
  vi.useRealTimers();
});
