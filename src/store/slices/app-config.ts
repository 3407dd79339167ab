import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AppConfigState } from '../../types';

const initialState: AppConfigState = {};

/** The launch configuration as the configuration service sent it. */
export const appConfigSlice = createSlice({
  name: 'appConfig',
  initialState,
  reducers: {
    updateAppConfig(state, { payload }: PayloadAction<AppConfigState>) {
      state.configs = payload.configs;
    },
  },
});

export const { updateAppConfig } = appConfigSlice.actions;
