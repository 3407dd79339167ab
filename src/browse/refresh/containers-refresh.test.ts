/*
 * Checks when the refresher of a page's rails asks for new records and what it hands back. Each
 * test registers containers with a refresher, moves a fake clock on, and looks at the calls to the
 * fetch function and to the data callback. The refresher tells containers apart by id, so
 * registering the same id again updates an entry instead of adding one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ContainerRecord, ResourceRecord } from '../../api';
import { ContainersRefresh, type FetchSeeAll } from './containers-refresh';

const resources = (...ids: string[]) => ids.map((id) => ({ id }) as ResourceRecord);
const idsOf = (records: ResourceRecord[]) => records.map(({ id }) => id);
/**
 * Passing undefined for the address gives the default one; a container without an address needs an
 * empty string.
 */
const live = (items: ResourceRecord[], cu: string | undefined = 'https://cp.test/live', id = 'live') =>
  ({
    id,
    containerIndex: 3,
    layout: 'carousel',
    getTitle: (language: string) => `Live (${language})`,
    resources: items,
    containerExtraData: [{ cu }],
  }) as ContainerRecord;

const MINUTE_MS = 60_000;
let fetchSeeAll: ReturnType<typeof vi.fn<FetchSeeAll>>;
const onData = vi.fn<(records: ResourceRecord[]) => void>();
/**
 * Undefined means a minute here too, so a test for no interval has to pass 0.
 */
const register = (
  page: ContainersRefresh,
  container: ContainerRecord,
  interval: number | undefined = MINUTE_MS,
  onFocus = true,
) => page.register(container, 'event_replay', interval, onFocus, onData);
/**
 * The async form also lets settled promises run their callbacks, so waiting 0 ms is enough for an
 * answer to arrive.
 */
const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  vi.useFakeTimers();
  // A new mock for each test, so answers set in one don't reach the next. Tests must set theirs
  // before the clock runs, not before the refresher is made.
  fetchSeeAll = vi.fn<FetchSeeAll>(async () => resources('new-1', 'new-2'));
  onData.mockReset();
});
afterEach(() => vi.useRealTimers());

it('asks for as many records as are shown, and keeps the see-all entry last', async () => {
  const page = new ContainersRefresh(fetchSeeAll, false);
  register(page, live(resources('old-1', 'old-2', 'old-3', 'viewAll')));
  await wait(MINUTE_MS - 1);
  expect(fetchSeeAll).not.toHaveBeenCalled();
  await wait(1);
  // Four entries are shown, but the see-all entry is no record of the list, so three are asked
  // for. Only two come, and the entry follows them.
  expect(fetchSeeAll.mock.calls).toEqual([['https://cp.test/live', 3]]);
  const [refreshed] = onData.mock.lastCall ?? [[]];
  expect(idsOf(refreshed)).toEqual(['new-1', 'new-2', 'viewAll']);
  expect(refreshed[1].analyticsParams).toEqual({
    containerPosition: 3,
    resourcePosition: 1,
    containerID: 'live',
    containerName: 'Live (en)',
    containerLayout: 'carousel',
  });

  register(page, live([]));
  await wait(MINUTE_MS);
  // An empty rail gives no number to go by, and 30 are asked for.
  expect(fetchSeeAll).toHaveBeenLastCalledWith('https://cp.test/live', 30);
});

it('leaves nothing, not even the see-all entry, when there is nothing any more', async () => {
  fetchSeeAll.mockResolvedValue([]);
  const page = new ContainersRefresh(fetchSeeAll, false);
  register(page, live(resources('old', 'viewAll')));
  await wait(MINUTE_MS);
  expect(onData).toHaveBeenLastCalledWith([]);
});

it('never has two requests for a container at a time, and tries again after a failure', async () => {
  let fail = () => {};
  // This request stays open until the test calls fail, while three intervals go by.
  fetchSeeAll.mockImplementationOnce(() => new Promise((_, reject) => (fail = reject)));
  const page = new ContainersRefresh(fetchSeeAll, false);
  register(page, live(resources('old')));
  await wait(3 * MINUTE_MS);
  expect(fetchSeeAll).toHaveBeenCalledTimes(1);
  fail();
  await wait(MINUTE_MS);
  expect(fetchSeeAll).toHaveBeenCalledTimes(2);
  // The failed request reports nothing, so the rail keeps what it shows.
  expect(onData).toHaveBeenCalledTimes(1);
});

it('counts on undisturbed while rails register again, and anew with another interval', async () => {
  const page = new ContainersRefresh(fetchSeeAll, false);
  register(page, live(resources('old')));
  await wait(MINUTE_MS / 2);
  register(page, live(resources('old', 'older')));
  await wait(MINUTE_MS / 2);
  // The two halves add up to one interval although the rail registered in between, and the count
  // of 2 comes from the later registration.
  expect(fetchSeeAll.mock.calls).toEqual([['https://cp.test/live', 2]]);
  register(page, live(resources('old')), 2 * MINUTE_MS);
  // The new interval counts from the new registration: one millisecond short of two minutes there
  // is still no second request.
  await wait(2 * MINUTE_MS - 1);
  expect(fetchSeeAll).toHaveBeenCalledTimes(1);
  await wait(1);
  expect(fetchSeeAll).toHaveBeenCalledTimes(2);
});

it.each<[string, (page: ContainersRefresh) => void]>([
  ['has left the page', (page) => page.keepOnly([live([], undefined, 'another')])],
  ['has lost its address', (page) => register(page, live(resources('old'), ''))],
  ['has no interval', (page) => register(page, live(resources('old')), 0)],
  ['belongs to a closed page', (page) => page.destroy()],
])('asks no longer for a container that %s', async (_, change) => {
  const page = new ContainersRefresh(fetchSeeAll, false);
  register(page, live(resources('old')));
  change(page);
  await wait(10 * MINUTE_MS);
  expect(fetchSeeAll).not.toHaveBeenCalled();
  // The timer itself must be gone, not just run without asking.
  expect(vi.getTimerCount()).toBe(0);
});

it('rests while the page is out of focus, and asks at once on each return', async () => {
  // With true the refresher starts out of focus, and its timers wait for gainFocus.
  const page = new ContainersRefresh(fetchSeeAll, true);
  register(page, live(resources('old')));
  register(page, live(resources('old'), undefined, 'timer-only'), MINUTE_MS, false);
  await wait(10 * MINUTE_MS);
  expect(fetchSeeAll).not.toHaveBeenCalled();

  page.gainFocus();
  await wait(0);
  // The first focus isn't a return, so both containers wait out their interval.
  expect(fetchSeeAll).not.toHaveBeenCalled();
  await wait(MINUTE_MS);
  expect(fetchSeeAll).toHaveBeenCalledTimes(2);

  page.loseFocus();
  register(page, live(resources('old'), undefined, 'late'));
  await wait(10 * MINUTE_MS);
  page.gainFocus();
  await wait(0);
  // Three containers are registered by now, but this return adds a single request to the two
  // before.
  expect(fetchSeeAll).toHaveBeenCalledTimes(3);
});
