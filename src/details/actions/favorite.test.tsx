import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { containerOf } from '../../../test/containers';
import { broken, connectContentPlatform, refused, success } from '../../../test/content-platform';
import { type FakeReply, fakeService } from '../../../test/fake-service';
import { KsAnalyticsInstance } from '../../analytics';
import { loadPersonalizationRecord, resetPersonalization, store } from '../../store';
import { useFavorite } from './use-favorite';

const [film, other] = containerOf(['film', 'other']).resources;
const reportEvent = vi.spyOn(KsAnalyticsInstance, 'reportEvent').mockResolvedValue();

/** A list in the service, whose answers can be held back. */
let list: Set<string>;
let answer: (isWrite: boolean, reply: FakeReply) => FakeReply | Promise<FakeReply>;
let service: ReturnType<typeof fakeService>;
beforeAll(connectContentPlatform);
beforeEach(() => {
  vi.useFakeTimers();
  reportEvent.mockClear();
  store.dispatch(resetPersonalization());
  list = new Set();
  answer = (_, reply) => reply;
  service = fakeService(async ({ method, path, body }) => {
    if (method === 'GET') return answer(false, success(list.has('film') ? { itemId: 'film' } : {}));
    const reply = await answer(true, success(undefined));
    if (reply.status || reply === refused) return reply;
    if (method === 'PUT') list.add((body as { itemId: string }).itemId);
    else list.delete(path.split('/').at(-1) ?? '');
    return reply;
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const wait = (ms = 0) => act(() => vi.advanceTimersByTimeAsync(ms));
const rail = () => store.getState().personalization.data.ana?.favorite?.resources.map(({ id }) => id) ?? [];
const setRail = (resources: (typeof film)[]) =>
  store.dispatch(loadPersonalizationRecord({ profileId: 'ana', resources: { favorite: { resources } } }));
async function open(onChange?: (isFavorite: boolean) => void) {
  const view = renderHook(() => useFavorite('film', true, film, 'ana', onChange));
  await wait();
  const press = () => act(async () => void view.result.current.onPress());
  return { ...view, press, isShown: () => view.result.current.favStatus };
}

it('puts a title on the list at once, and takes it off', async () => {
  setRail([other]);
  const onChange = vi.fn();
  const { press, isShown } = await open(onChange);
  await press();
  expect(isShown()).toBe(true);
  await wait();
  expect([[...list], rail()]).toEqual([['film'], ['film', 'other']]);
  await press();
  await wait();
  expect([[...list], rail(), isShown()]).toEqual([[], ['other'], false]);
  expect(onChange.mock.calls).toEqual([[true], [false]]);
  expect(reportEvent.mock.calls).toEqual([
    ['FAVORITE_CONTENT', { favoriteAction: 'ADD' }],
    ['FAVORITE_CONTENT', { favoriteAction: 'DELETE' }],
  ]);
});

it.each([
  ['refuses', refused],
  ['fails', broken],
])('takes a press back when the service %s', async (_name, reply) => {
  const { press, isShown } = await open();
  answer = (isWrite, usual) => (isWrite ? reply : usual);
  await press();
  await wait(60_000);
  expect(service.to('/user/favorite/create')).toHaveLength(1);
  expect([isShown(), rail()]).toEqual([false, []]);
  expect(reportEvent).not.toHaveBeenCalled();
});

it('leaves a rail alone that another device has already changed', async () => {
  setRail([other, film]);
  const { press } = await open();
  await press();
  await wait();
  expect(rail()).toEqual(['other', 'film']);
});

it('ends with the last wish, however slowly the service answers', async () => {
  const late: (() => void)[] = [];
  answer = (_, reply) =>
    new Promise((resolve) => {
      late.push(() => resolve(reply));
    });
  const next = async () => {
    late.shift()?.();
    await wait();
  };
  const { press, isShown, unmount } = await open();
  await press();
  await next(); // the answer from before the press
  expect(isShown()).toBe(true);
  await press();
  await press();
  await press();
  expect([isShown(), service.to('/user/favorite/create')]).toEqual([false, [expect.anything()]]);
  unmount();
  await next();
  await next();
  expect([[...list], rail(), late.length]).toEqual([[], [], 0]);
});
