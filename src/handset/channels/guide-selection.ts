import dayjs from 'dayjs';
import { useEffect } from 'react';
import {
  setCurrentLiveProgram,
  setNowPlayingResource,
  setSelectedChannelId,
  setSelectedEpgDate,
  store,
  type useAppDispatch,
} from '../../store';
import type { EpgChannel, EpgDateRange, ResourceRecord } from '../../types';
import { getAdaptedChannel, getCurrentLiveProgram } from '../../utils';

type Dispatch = ReturnType<typeof useAppDispatch>;

export const isSameCalendarDay = (a: dayjs.ConfigType, b: dayjs.ConfigType): boolean => dayjs(a).isSame(b, 'day');

/** What a channel of today's guide shows at this moment. */
export const findOnAir = (channelId: string | undefined) => {
  const channel = getAdaptedChannel(channelId, store.getState().epg.liveData);
  const program = getCurrentLiveProgram(channel);
  return channel && program && { channel, program };
};

interface DayInput {
  dispatch: Dispatch;
  epgDates: EpgDateRange[];
  selectedEpgDate?: EpgDateRange;
}

/** Has one of the offered days selected: the same one as before where it's still offered, else today. */
export function useAutoSelectTodayDate({ dispatch, epgDates, selectedEpgDate }: DayInput): void {
  useEffect(() => {
    const offered =
      selectedEpgDate &&
      epgDates.find(
        ({ startDate, endDate }) =>
          isSameCalendarDay(startDate, selectedEpgDate.startDate) &&
          isSameCalendarDay(endDate, selectedEpgDate.endDate),
      );
    const day = offered ?? epgDates.find(({ endDate }) => isSameCalendarDay(endDate, Date.now()));
    if (day) dispatch(setSelectedEpgDate(day));
  }, [dispatch, epgDates, selectedEpgDate]);
}

interface NowPlayingInput {
  dispatch: Dispatch;
  isFocused: boolean;
  liveData: EpgChannel[];
  nowPlayingResource?: ResourceRecord;
  selectedChannelId?: string;
}

/** Has the selected channel play, or the first one. */
export function useInitialNowPlayingResource(input: NowPlayingInput): void {
  const { dispatch, isFocused, liveData, nowPlayingResource, selectedChannelId } = input;
  useEffect(() => {
    if (!isFocused) return;
    const channel = getAdaptedChannel(selectedChannelId, liveData) ?? liveData[0];
    if (!channel?.id) return;
    const program = getCurrentLiveProgram(channel);
    if (!nowPlayingResource?.id || nowPlayingResource.id !== program?.id) {
      if (channel.id !== selectedChannelId) dispatch(setSelectedChannelId(channel.id));
      if (program) dispatch(setNowPlayingResource(program));
    }
    if (program && store.getState().epg.currentLiveProgram?.id !== program.id) dispatch(setCurrentLiveProgram(program));
  }, [dispatch, isFocused, liveData, nowPlayingResource, selectedChannelId]);
}
