import { act, render } from '@testing-library/react';
import dayjs from 'dayjs';
import { type ReactNode, useEffect } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService } from '../../test/fake-service';
import { createScreen } from '../../test/focused-screen';
import { APISDKInstance, vantelAPI } from '../api';
import {
  injectApiModule,
  resetStore,
  setEpgDates,
  setHnAuthToken,
  setOvatToken,
  setSelectedEpgDate,
  store,
  useAppSelector,
} from '../store';
import { getAvailableDates } from './guide-days';
import { useEpg } from './use-epg';

const EVENING = dayjs('2027-03-27T22:00:00');
const HOUR_MS = 3_600_000;

describe('the offered days', () => {
  it.each([
    [{}, 0, 6],
    [{ dayRange: 0 }, 0, 6],
    [{ dayRange: 1, allowCatchUp: true }, 0, 0],
    [{ dayRange: 7, allowCatchUp: true }, -3, 3],
    [{ dayRange: 8, allowCatchUp: true }, -3, 4],
  ])('of %o go from %i to %i', (config, first, last) => {
    const days = getAvailableDates(config, EVENING);
    expect(days).toHaveLength(last - first + 1);
    for (const [index, day] of days.entries()) {
      const date = EVENING.add(first + index, 'day').format('YYYY-MM-DD');
      expect(day.startDate).toMatch(new RegExp(`^${date}T00:00:00\\.000[+-]\\d\\d:\\d\\d$`));
      expect(day.endDate).toMatch(new RegExp(`^${date}T23:59:59\\.999[+-]\\d\\d:\\d\\d$`));
    }
  });
});

describe('the guide', () => {
  let reply: () => FakeReply;
  let service: ReturnType<typeof fakeService>;

  beforeAll(() => {
    injectApiModule(vantelAPI);
    APISDKInstance.initializeEndpoints({ epgEndpoint: 'https://cp.test' });
  });
  beforeEach(() => {
    vi.useFakeTimers({ now: EVENING.valueOf() });
    resetStore();
    store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 100 * HOUR_MS }));
    store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 100 * HOUR_MS }));
    const [startDate, endDate] = [EVENING.startOf('day').toISOString(), EVENING.endOf('day').toISOString()];
    store.dispatch(setSelectedEpgDate({ startDate, endDate }));
    store.dispatch(setEpgDates([]));
    reply = () => ({ body: { header: { code: 0 }, data: [{ cid: 'one', airing: [] }] } });
    service = fakeService(() => reply());
  });
  afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });

  const Guide = () => {
    useEpg();
    return null;
  };
  /** Shows the first of the offered days. */
  const GuideOfToday = () => {
    const [today] = useAppSelector(({ epg: { epgDates } }) => epgDates);
    useEffect(() => {
      if (today) store.dispatch(setSelectedEpgDate(today));
    }, [today]);
    return <Guide />;
  };
  const wait = (ms = 0) => act(() => vi.advanceTimersByTimeAsync(ms));
  const open = async (Page: () => ReactNode = Guide) => {
    const { Screen } = createScreen();
    render(
      <Provider store={store}>
        <Screen>
          <Page />
        </Screen>
      </Provider>,
    );
    await wait();
  };
  const epg = () => store.getState().epg;
  const askedDays = () => service.to('/content/epg').map(({ params }) => dayjs(params.start).format('D MMM H:mm'));

  it('is asked for once for a day, however its times are written, and in whole local days', async () => {
    await open();
    await act(async () => void store.dispatch(setSelectedEpgDate(epg().epgDates[0])));
    await wait();
    expect(askedDays()).toEqual(['27 Mar 0:00']);
    await act(async () => void store.dispatch(setSelectedEpgDate(epg().epgDates[1])));
    await wait();
    expect(epg()).toMatchObject({ loading: false, data: [{ id: 'one' }] });
    const [, { params }] = service.to('/content/epg');
    const { startDate, endDate } = epg().epgDates[1];
    expect(params.start).toMatch(/^[\dT:-]{19}Z$/);
    expect(Date.parse(params.start)).toBe(Date.parse(startDate));
    expect(Date.parse(params.end)).toBe(Date.parse(endDate) - 999);
  });

  it('shows the present day at once when the viewer comes back to it, and asks again when it may have changed', async () => {
    await open();
    const choose = (day: number) => act(async () => void store.dispatch(setSelectedEpgDate(epg().epgDates[day])));
    reply = () => ({ body: { header: { code: 0 }, data: [{ cid: 'two', airing: [] }] } });
    await choose(1);
    expect(epg().data).toMatchObject([{ id: 'two' }]);
    await choose(0);
    expect(epg()).toMatchObject({ loading: false, data: [{ id: 'one' }] });
    await choose(1);
    await wait(HOUR_MS);
    reply = () => ({ status: 503 });
    await choose(0);
    expect(epg()).toMatchObject({ loading: false, error: true, data: [{ id: 'one' }] });
    expect(askedDays()).toEqual(['27 Mar 0:00', '28 Mar 0:00', '28 Mar 0:00', '27 Mar 0:00']);
  });

  it('stays when another day has nothing, and comes by itself after a failure', async () => {
    await open();
    reply = () => ({ body: { header: { code: 0 }, data: [] } });
    await act(async () => void store.dispatch(setSelectedEpgDate(epg().epgDates[1])));
    await wait();
    expect(epg()).toMatchObject({ loading: false, error: false, data: [{ id: 'one' }] });

    reply = () => ({ status: 503 });
    await act(async () => void store.dispatch(setSelectedEpgDate(epg().epgDates[2])));
    await wait();
    expect(epg()).toMatchObject({ loading: true, error: true, data: [{ id: 'one' }] });
    reply = () => ({ body: { header: { code: 0 }, data: [{ cid: 'two', airing: [] }] } });
    await wait(10_000);
    expect(epg()).toMatchObject({ loading: false, error: false, data: [{ id: 'two' }] });
  });

  it('begins a new day at midnight', async () => {
    await open();
    expect(dayjs(epg().epgDates[0].startDate).date()).toBe(27);
    await wait(2 * HOUR_MS + 1000);
    expect(dayjs(epg().epgDates[0].startDate).date()).toBe(28);
    expect(epg().epgDates).toHaveLength(7);
    // who is on air is asked anew, too
    expect(askedDays()).toHaveLength(2);
  });

  it('goes on to the day on which a sleeping device wakes up', async () => {
    await open(GuideOfToday);
    vi.setSystemTime(EVENING.add(9, 'hours').valueOf()); // no timer has run
    document.dispatchEvent(new Event('visibilitychange'));
    await wait(2000);
    expect(dayjs(epg().epgDates[0].startDate).date()).toBe(28);
    expect(askedDays()).toEqual(['27 Mar 0:00', '28 Mar 0:00']);
  });

  it('is asked for once for a new day that it goes on to', async () => {
    await open(GuideOfToday);
    reply = () => ({ body: { header: { code: 0 }, data: [{ cid: 'new day', airing: [] }] } });
    await wait(2 * HOUR_MS + 3000);
    expect(epg().liveData).toMatchObject([{ id: 'new day' }]);
    await act(async () => void store.dispatch(setSelectedEpgDate(epg().epgDates[1])));
    await wait();
    expect(askedDays()).toEqual(['27 Mar 0:00', '28 Mar 0:00', '29 Mar 0:00']);
  });

  it('knows at midnight what is on air now, also while a later day is open', async () => {
    await open();
    await act(async () => void store.dispatch(setSelectedEpgDate(epg().epgDates[3])));
    await wait();
    reply = () => ({ body: { header: { code: 0 }, data: [{ cid: 'new day', airing: [] }] } });
    await wait(2 * HOUR_MS + 1000);
    expect(askedDays()).toEqual(['27 Mar 0:00', '30 Mar 0:00', '28 Mar 0:00']);
    expect(epg()).toMatchObject({ data: [{ id: 'one' }], liveData: [{ id: 'new day' }] });
  });
});
