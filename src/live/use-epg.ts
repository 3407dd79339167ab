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
import type { EpgDateRange } from '../types';
import { getAdaptedChannel, getCurrentLiveProgram } from '../utils';
import { EPGSDKInstance } from './epg-sdk';
import { getAvailableDates, getGuideRequest, getMsToMidnight } from './guide-days';

const fetchGuide = (request: Record<string, string>) =>
  store.dispatch(APISDKInstance.epgApi.endpoints.getEpg.initiate(request)).unwrap();

/** Calls `onMidnight` at each change of the calendar day. */
const followDays = (onMidnight: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(() => {
      onMidnight();
      wait();
    }, getMsToMidnight());
  };
  wait();
  return () => clearTimeout(timer);
};

/** Keeps the guide in the store: the days to choose from, the chosen day and what is on air on the chosen channel. */
export function useEpg(): void {
  const dispatch = useAppDispatch();
  const { selectedDate, liveData, selectedChannelId } = useAppSelector(({ epg }) => epg);

  const { data, isLoading, error } = useLoad(fetchGuide, getGuideRequest(selectedDate));
  useEffect(() => {
    if (data?.length) dispatch(setEpgData(data));
  }, [dispatch, data]);
  useEffect(() => void dispatch(setEpgLoading(isLoading)), [dispatch, isLoading]);
  useEffect(() => void dispatch(setEpgError(!!error)), [dispatch, error]);

  const [newDay, setNewDay] = useState<EpgDateRange>();
  useEffect(() => {
    const offerDays = () => dispatch(setEpgDates(getAvailableDates(EPGSDKInstance.getConfig())));
    offerDays();
    return followDays(() => {
      offerDays();
      setNewDay(getAvailableDates({ dayRange: 1 })[0]);
    });
  }, [dispatch]);
  // A day that has just begun says what is on air now, also while the viewer looks at another one.
  const { data: onAir } = useLoad(fetchGuide, newDay && getGuideRequest(newDay));
  useEffect(() => {
    if (onAir?.length) dispatch(setEpgLiveData(onAir));
  }, [dispatch, onAir]);

  useEffect(() => {
    const program = getCurrentLiveProgram(getAdaptedChannel(selectedChannelId, liveData));
    if (program) dispatch(setCurrentLiveProgram(program));
  }, [dispatch, liveData, selectedChannelId]);
}
