/*
 * Runs the analytics client against a stubbed `fetch` and fake timers. Each test tracks events,
 * moves the clock on by five seconds so that batches go out, and compares the names in `sent`, one
 * inner list per request. `answer` decides how the service responds.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createSegmentClient, type SegmentEvent } from '.';

let sent: SegmentEvent[][];
let answer: () => Response;
beforeEach(() => {
  vi.useFakeTimers();
  sent = [];
  answer = () => new Response();
  document.body.innerHTML = '<script type="application/json" id="settings">{"ANALYTICS_EVENTS_URL":"/events"}</script>';
  vi.stubGlobal('fetch', async (_address: string, { body, keepalive }: RequestInit) => {
    // What browsers do with a page's last words when there are too many.
    if (keepalive && new Blob([String(body)]).size > 64 * 1024) throw new TypeError('Failed to fetch');
    // Called before the recording: an answer that throws leaves nothing in `sent`, while a 503 is
    // recorded like a success.
    const response = answer();
    sent.push(JSON.parse(String(body)));
    return response;
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const names = () => sent.map((batch) => batch.map(({ event }) => event));

it('sends what has come together in one batch, completed by its plugins', async () => {
  const client = createSegmentClient({ writeKey: 'key', trackAppLifecycleEvents: true });
  // The plugin joins after the client is made, yet the opening event has to carry its `ad` too.
  client.add((event) => ({ ...event, context: { ...event.context, ad: 'id' } }));
  await Promise.resolve();
  await client.track('one', { at: 1 });
  await client.track('two');
  await vi.advanceTimersByTimeAsync(5000);
  expect(names()).toEqual([['Application Opened', 'one', 'two']]);
  expect(sent[0].map(({ context }) => context.ad)).toEqual(['id', 'id', 'id']);
  expect(sent[0][1].properties).toEqual({ at: 1 });
});

it.each([
  [
    'a lost connection',
    (): Response => {
      throw new TypeError();
    },
  ],
  ['a broken service', () => new Response(null, { status: 503 })],
])('keeps events through %s until the next one', async (_name, failure) => {
  const client = createSegmentClient({ writeKey: 'key' });
  answer = failure;
  await client.track('lost?');
  await vi.advanceTimersByTimeAsync(5000);
  // Drops the failed attempt, which the 503 case has recorded.
  sent = [];
  answer = () => new Response();
  await client.track('next');
  await vi.advanceTimersByTimeAsync(5000);
  expect(names()).toEqual([['lost?', 'next']]);
});

it('sends no more at once than a browser takes, also of one large event', async () => {
  const client = createSegmentClient({ writeKey: 'key' });
  for (const [name, length] of [
    ['a', 20_000],
    ['b', 20_000],
    ['large', 70_000],
    ['c', 10],
  ] as const) {
    // An `ü` takes two bytes in UTF-8: 70,000 gives 35,000 characters but 70,000 bytes. That is
    // above the stub's 65,536 for `keepalive`, so `large` can arrive only without that flag.
    await client.track(name, { text: 'ü'.repeat(length / 2) });
  }
  await vi.advanceTimersByTimeAsync(5000);
  expect(names()).toEqual([['a'], ['b'], ['large'], ['c']]);
});
