/*
 * Tests the loader against a worker that the test plays itself: `FakeWorker` records the orders
 * posted to it, and the test answers or fails in its place. The loader keeps its worker in module
 * variables, so each test imports a fresh copy.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { PictureAnswer, PictureOrder } from './picture-worker';

const started: FakeWorker[] = [];
class FakeWorker {
  orders: PictureOrder[] = [];
  onmessage?: (event: { data: PictureAnswer }) => void;
  onerror?: () => void;
  constructor() {
    started.push(this);
  }
  postMessage = (order: PictureOrder) => void this.orders.push(order);
  /**
   * An arrow field keeps its `this` when the first test takes it out of the worker.
   */
  answer = (data: PictureAnswer) => this.onmessage?.({ data });
}
vi.mock('./picture-worker?worker&inline', () => ({ default: FakeWorker }));

const picture = (name: string) => ({ uri: `http://img/${name}`, headers: { 'X-Device-Type': 'tvos' } });
let loadPicture: typeof import('./picture-loader')['loadPicture'];

beforeEach(async () => {
  // The loader looks for `Worker` once, while it's being imported, so the stub has to come first.
  vi.stubGlobal('Worker', FakeWorker);
  vi.resetModules();
  started.length = 0;
  ({ loadPicture } = await import('./picture-loader'));
});
afterEach(() => void vi.unstubAllGlobals());

it('lets one worker fetch the pictures, and stops it when one is no longer wanted', async () => {
  const abort = new AbortController();
  const one = loadPicture(picture('one'), abort.signal);
  const two = loadPicture(picture('two'), new AbortController().signal);
  const [{ orders, answer }, ...others] = started;
  expect(others).toEqual([]);
  expect(orders.map(({ source }) => source)).toEqual([picture('one'), picture('two')]);
  answer({ id: orders[1].id, url: 'blob:two' });
  await expect(two).resolves.toBe('blob:two');

  abort.abort();
  // The abort only posts a third order, without a source; the promise stays open until the worker
  // answers.
  expect(orders[2]).toEqual({ id: orders[0].id });
  answer({ id: orders[0].id, failure: 'aborted' });
  await expect(one).rejects.toThrow('aborted');
});

it('does without a worker that fails', async () => {
  const first = loadPicture(picture('one'), new AbortController().signal);
  // Rejects whatever is waiting and turns the worker off, so the next picture goes through the
  // page's own `fetch`.
  started[0].onerror?.();
  await expect(first).rejects.toThrow();

  const fetched = vi.fn(async () => new Response('picture'));
  vi.stubGlobal('fetch', fetched);
  URL.createObjectURL = () => 'blob:one';
  await expect(loadPicture(picture('one'), new AbortController().signal)).resolves.toBe('blob:one');
  expect(fetched).toHaveBeenCalledWith('http://img/one', expect.objectContaining({ headers: picture('one').headers }));
});
