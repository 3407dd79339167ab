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
import { followDays, getAdaptedChannel, getCurrentLiveProgram } from '../utils';
import { EPGSDKInstance } from './epg-sdk';
import { getAvailableDates, getGuideRequest } from './guide-days';

const fetchGuide = (request: Record<string, string>) =>
  store.dispatch(APISDKInstance.epgApi.endpoints.getEpg.initiate(request)).unwrap();

/** A page that shows the present day has gone on to the new one by then. */
const GOES_ON_WITHIN_MS = 1000;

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
