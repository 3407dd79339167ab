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
    /** Forgets what the last viewer chose. Only what belongs to the device stays. */
    resetLoginSessionPersists: ({ isFirstLaunch }) => ({ ...initialState, isFirstLaunch }),
    resetPersistUtils: () => initialState,
  },
});

export const {
  markFirstLaunchAsComplete,
  setAllowedCellularDataUsageForPlayback,
  resetLoginSessionPersists,
  resetPersistUtils,
} = persistUtilsSlice.actions;
