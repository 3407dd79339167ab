import { act } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService } from '../../test/fake-service';
import { createScreen } from '../../test/focused-screen';
import { renderThemed } from '../../test/themed';
import { APISDKInstance, adaptResource, type ContainerRecord, type RawResource, vantelAPI } from '../api';
import { injectApiModule, setHnAuthToken, setOvatToken, store } from '../store';
import { LiveAiringRail } from './LiveAiringRail';

const NOW = Date.parse('2027-03-01T18:00:00Z');
const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;

/** What a channel shows until so many milliseconds after the start of the test. */
const airing = (channel: string, id: string, endsAfter: number): RawResource =>
  ({ id, cid: channel, cty: 'airing', sc_ed_dt: new Date(NOW + endsAfter).toISOString() }) as RawResource;

let onNow: RawResource[];
let reply: () => FakeReply;
let service: ReturnType<typeof fakeService>;
let page: ReturnType<typeof createScreen>;

beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({ dataStoreEndpoint: 'https://cp.test' });
});
beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 100 * DAY_MS }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 100 * DAY_MS }));
  reply = () => ({ body: { header: { code: 0 }, data: onNow } });
  service = fakeService(() => reply());
  page = createScreen();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

function drawRail(programmes: RawResource[]) {
  const Card = ({ id, resourceWidth }: { id?: string; resourceWidth?: number }) => (
    <p data-testid="card" title={String(resourceWidth)}>
      {id}
    </p>
  );
  const rail = (containerIndex: number, listWidth = 1000) => {
    // a page makes its containers and records anew at each drawing
    const data = programmes.map((programme) => adaptResource(programme));
    const container = { id: 'on-now', getTitle: () => 'On now', getDescription: () => '', resources: data };
    return (
      <Provider store={store}>
        <page.Screen>
          <LiveAiringRail
            container={container as unknown as ContainerRecord}
            data={data}
            containerIndex={containerIndex}
            listWidth={listWidth}
            CustomRenderItem={Card as never}
          />
        </page.Screen>
      </Provider>
    );
  };
  const { rerender, queryAllByTestId } = renderThemed(rail(0));
  const cards = () => queryAllByTestId('card').map((card) => card.textContent);
  const cardWidth = () => Number(queryAllByTestId('card')[0].title);
  return {
    cards,
    cardWidth,
    moveTo: (index: number) => rerender(rail(index)),
    resize: (width: number) => rerender(rail(0, width)),
  };
}

it('asks once when a programme ends, and changes the cards of the channels that it shows', async () => {
  const { cards, moveTo } = drawRail([airing('one', 'news', 90_000), airing('two', 'film', 30 * MINUTE_MS)]);
  onNow = [airing('three', 'other', MINUTE_MS), airing('one', 'weather', 10 * MINUTE_MS)];
  await wait(89_999);
  expect(service.requests).toHaveLength(0);
  await wait(1);
  expect(cards()).toEqual(['weather', 'film']);

  moveTo(1);
  expect(cards()).toEqual(['weather', 'film']);
  await wait(8 * MINUTE_MS);
  expect(service.to('/content/airing/live')).toHaveLength(1);
  await wait(MINUTE_MS);
  expect(service.requests).toHaveLength(2);
});

it('asks nothing while another screen is in front, and at once when it returns to ended programmes', async () => {
  const { cards } = drawRail([airing('one', 'news', MINUTE_MS), airing('two', 'film', 30 * MINUTE_MS)]);
  onNow = [airing('one', 'weather', 10 * MINUTE_MS)];
  await page.blur();
  await wait(5 * MINUTE_MS);
  expect(service.requests).toHaveLength(0);
  await page.focus();
  await wait(0);
  expect(service.requests).toHaveLength(1);
  expect(cards()).toEqual(['weather', 'film']);
});

it('stays as it is after a failure, and asks again on the next focus', async () => {
  const { cards } = drawRail([airing('one', 'news', MINUTE_MS)]);
  reply = () => ({ status: 503 });
  await wait(10 * MINUTE_MS);
  expect(service.requests).toHaveLength(1);
  expect(cards()).toEqual(['news']);
  await page.blur();
  await page.focus();
  expect(service.requests).toHaveLength(2);
});

it('asks again soon where the service thinks that a programme is still on, but not for ever', async () => {
  const { cards } = drawRail([airing('one', 'news', MINUTE_MS)]);
  onNow = [airing('one', 'news', MINUTE_MS)];
  await wait(MINUTE_MS);
  onNow = [airing('one', 'weather', 30 * MINUTE_MS)];
  await wait(2000);
  expect(cards()).toEqual(['weather']);
  expect(service.requests).toHaveLength(2);

  await wait(28 * MINUTE_MS);
  for (let pauses = 0; pauses < 8; pauses++) await wait(30_000);
  const { length } = service.requests;
  expect(length).toBeGreaterThan(3);
  await wait(10 * MINUTE_MS);
  expect(service.requests).toHaveLength(length);
});

it('waits for an end that is further away than a timer can reach', async () => {
  drawRail([airing('one', 'marathon', 30 * DAY_MS)]);
  onNow = [airing('one', 'news', 40 * DAY_MS)];
  await wait(29 * DAY_MS);
  expect(service.requests).toHaveLength(0);
  await wait(DAY_MS);
  expect(service.requests).toHaveLength(1);
});

it('follows the width of its page', () => {
  const { cardWidth, resize } = drawRail([airing('one', 'news', MINUTE_MS)]);
  const before = cardWidth();
  resize(500);
  expect(cardWidth()).toBeLessThan(before);
});

it("isn't there without programmes", async () => {
  const { cards } = drawRail([]);
  await wait(DAY_MS);
  expect([cards(), service.requests]).toEqual([[], []]);
});
