import { useEffect, useState } from 'react';
import { APISDKInstance } from '../api';
import {
  setCurrentLiveProgram,
  setEpgData,
  setEpgDates,
  setEpgError,
  setEpgLiveData,
  setEpgLoading,
  store,
  useAppDispatch,
  useAppSelector,
  useLoad,
} from '../store';
import type { EpgChannel, EpgDateRange } from '../types';
import { followDays, getAdaptedChannel, getCurrentLiveProgram } from '../utils';
import { EPGSDKInstance } from './epg-sdk';
import { getAvailableDates, getGuideRequest } from './guide-days';

const fetchGuide = (request: Record<string, string>) =>
  store.dispatch(APISDKInstance.epgApi.endpoints.getEpg.initiate(request)).unwrap();

/** The guide of a day rarely changes while it's on air. */
const FRESH_FOR_MS = 10 * 60_000;

/**
 * Fetches the selected days. The present one stays at hand, as viewers come back to it from all others: it shows at once,
 * and is asked for again only once it may have changed.
 */
const createDayLoader = () => {
  let held: { start: string; policy: object; askedAt: number; channels: EpgChannel[] } | undefined;
  const holds = (request: Record<string, string> | undefined) =>
    held !== undefined && held.start === request?.start && held.policy === store.getState().policy;
  const load = async (request: Record<string, string>) => {
    const { policy } = store.getState();
    const askedAt = Date.now();
    if (held && holds(request)) {
      store.dispatch(setEpgData(held.channels));
      if (askedAt - held.askedAt < FRESH_FOR_MS) return held.channels;
    }
    const channels = await fetchGuide(request);
    const [today] = getAvailableDates({ dayRange: 1 });
    if (getGuideRequest(today)?.start === request.start) held = { start: request.start, policy, askedAt, channels };
    return channels;
  };
  return { holds, load };
};

/** A page that shows the present day has gone on to the new one by then. */
const GOES_ON_WITHIN_MS = 1000;

/** Keeps the guide in the store: the days to choose from, the chosen day and what is on air on the chosen channel. */
export function useEpg(): void {
  const dispatch = useAppDispatch();
  const { selectedDate, liveData, selectedChannelId } = useAppSelector(({ epg }) => epg);

  const request = getGuideRequest(selectedDate);
  const [days] = useState(createDayLoader);
  const selected = useLoad(days.load, request);
  const { data, error } = selected;
  // What is held shows while it's asked for again.
  const isLoading = selected.isLoading && !days.holds(request);
  useEffect(() => {
    if (data?.length) dispatch(setEpgData(data));
  }, [dispatch, data]);
  useEffect(() => void dispatch(setEpgLoading(isLoading)), [dispatch, isLoading]);
  useEffect(() => void dispatch(setEpgError(!!error)), [dispatch, error]);

  const [newDay, setNewDay] = useState<EpgDateRange>();
  useEffect(() => {
    const offerDays = () => dispatch(setEpgDates(getAvailableDates(EPGSDKInstance.getConfig())));
    offerDays();
    const ends = [
      followDays(offerDays),
      followDays(() => setNewDay(getAvailableDates({ dayRange: 1 })[0]), GOES_ON_WITHIN_MS),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [dispatch]);
  // A day that has just begun says what is on air now, also while the viewer looks at another one.
  const today = newDay && getGuideRequest(newDay);
  const other = useLoad(fetchGuide, today?.start === request?.start ? undefined : today);
  const onAir = today && [selected, other].find(({ args }) => args?.start === today.start)?.data;
  if (onAir && onAir === liveData) setNewDay(undefined);
  useEffect(() => {
    if (onAir?.length) dispatch(setEpgLiveData(onAir));
  }, [dispatch, onAir]);

  useEffect(() => {
    const program = getCurrentLiveProgram(getAdaptedChannel(selectedChannelId, liveData));
    if (program) dispatch(setCurrentLiveProgram(program));
  }, [dispatch, liveData, selectedChannelId]);
}
