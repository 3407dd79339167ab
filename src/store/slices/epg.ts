import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import type { EpgChannel, EpgDateRange, EpgState, ResourceRecord } from '../../types';
import { getCurrentLiveProgram } from '../../utils';

const createInitialState = (): EpgState => {
  const today = dayjs();
  return {
    data: [],
    liveData: [],
    loading: false,
    error: false,
    epgDates: [],
    selectedDate: { startDate: today.startOf('day').toISOString(), endDate: today.endOf('day').toISOString() },
  };
};

const isOnAir = (channels: EpgChannel[]) => channels.some((channel) => getCurrentLiveProgram(channel));

/** The guide of the selected day. */
export const epgSlice = createSlice({
  name: 'epg',
  initialState: createInitialState,
  reducers: {
    setEpgData(state, { payload }: PayloadAction<EpgChannel[]>) {
      // The held list names what is on air now. It runs out at midnight, and then a fresh day takes its place.
      const held = state.liveData as EpgChannel[];
      if (held.length === 0 || (isOnAir(payload) && !isOnAir(held))) state.liveData = payload;
      state.data = payload;
      state.selectedChannelId ??= payload[0]?.id;
    },
    /** What is on air now, whichever day is selected. */
    setEpgLiveData(state, { payload }: PayloadAction<EpgChannel[]>) {
      state.liveData = payload;
    },
    setEpgLoading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload;
    },
    setEpgError(state, { payload }: PayloadAction<boolean>) {
      state.error = payload;
    },
    setEpgDates(state, { payload }: PayloadAction<EpgDateRange[]>) {
      state.epgDates = payload;
    },
    setSelectedEpgDate(state, { payload }: PayloadAction<EpgDateRange>) {
      state.selectedDate = payload;
    },
    setSelectedChannelId(state, { payload }: PayloadAction<string | undefined>) {
      state.selectedChannelId = payload;
    },
    setCurrentLiveProgram(state, { payload }: PayloadAction<ResourceRecord | undefined>) {
      state.currentLiveProgram = payload;
    },
  },
});

export const {
  setEpgData,
  setEpgLiveData,
  setEpgLoading,
  setEpgError,
  setEpgDates,
  setSelectedEpgDate,
  setSelectedChannelId,
  setCurrentLiveProgram,
} = epgSlice.actions;
