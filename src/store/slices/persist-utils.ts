import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PersistUtilsState } from '../../types';

const initialState: PersistUtilsState = { isFirstLaunch: true, allowedCellularDataUsageForPlayback: true };

/** Small choices that survive restarts in plain storage. */
export const persistUtilsSlice = createSlice({
  name: 'persistUtils',
  initialState,
  reducers: {
    markFirstLaunchAsComplete(state) {
      state.isFirstLaunch = false;
    },
    setAllowedCellularDataUsageForPlayback(state, { payload }: PayloadAction<boolean>) {
      state.allowedCellularDataUsageForPlayback = payload;
    },
    /** Forgets what the last viewer chose; the first launch stays behind us. */
    resetLoginSessionPersists(state) {
      state.allowedCellularDataUsageForPlayback = initialState.allowedCellularDataUsageForPlayback;
    },
    resetPersistUtils: () => initialState,
  },
});

export const {
  markFirstLaunchAsComplete,
  setAllowedCellularDataUsageForPlayback,
  resetLoginSessionPersists,
  resetPersistUtils,
} = persistUtilsSlice.actions;
