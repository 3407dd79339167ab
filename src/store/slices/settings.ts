import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SettingsState } from '../../types';

const initialState: SettingsState = {};

export const settingsSlice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    updateSettings: (state, { payload }: PayloadAction<SettingsState>) => ({ ...state, ...payload }),
  },
});

export const { updateSettings } = settingsSlice.actions;
