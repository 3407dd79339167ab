import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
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
import type { EpgDateRange } from '../types';
import { getAdaptedChannel, getCurrentLiveProgram } from '../utils';
import { EPGSDKInstance } from './epg-sdk';
import { getAvailableDates, getGuideRequest, getMsToMidnight } from './guide-days';

const fetchGuide = (request: Record<string, string>) =>
  store.dispatch(APISDKInstance.epgApi.endpoints.getEpg.initiate(request)).unwrap();

/** A page that shows the present day has gone on to the new one by then. */
const GOES_ON_WITHIN_MS = 1000;

/**
 * Calls `onNewDay` at each change of the calendar day, or a little after it. Timers stand still while a device sleeps, so
 * the calendar is looked at when the viewer comes back, too.
 */
const followDays = (onNewDay: () => void, delayMs = 0) => {
  let day = dayjs();
  let timer: ReturnType<typeof setTimeout>;
  const lookIn = (ms: number) => {
    clearTimeout(timer);
    timer = setTimeout(look, ms);
  };
  const look = () => {
    if (!dayjs().isSame(day, 'day')) onNewDay();
    day = dayjs();
    lookIn(getMsToMidnight() + delayMs);
  };
  look();
  const returns = AppState.addEventListener('change', () => lookIn(delayMs));
  return () => {
    clearTimeout(timer);
    returns.remove();
  };
};

/** Keeps the guide in the store: the days to choose from, the chosen day and what is on air on the chosen channel. */
export function useEpg(): void {
  const dispatch = useAppDispatch();
  const { selectedDate, liveData, selectedChannelId } = useAppSelector(({ epg }) => epg);

  const request = getGuideRequest(selectedDate);
  const selected = useLoad(fetchGuide, request);
  const { data, isLoading, error } = selected;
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
