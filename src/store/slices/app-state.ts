import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { AppConfigureState, type AppState } from '../../types';
import { removeUndefinedAndEmpty } from '../../utils';

const initialState: AppState = { isRegionRestricted: false, appConfigureState: AppConfigureState.NOT_CONFIGURED };

export const appStateSlice = createSlice({
  name: 'appState',
  initialState,
  reducers: {
    updateAppConfigState(state, { payload }: PayloadAction<AppConfigureState>) {
      state.appConfigureState = payload;
    },
    /** Without a reason it clears the last one. */
    updateAppConfigFailureReason(state, { payload }: PayloadAction<string | undefined>) {
      state.appConfigureFailureReason = payload;
    },
    /** Members without a value keep the one they have. */
    changeAppState: (state, { payload }: PayloadAction<Partial<AppState>>) => ({
      ...state,
      ...removeUndefinedAndEmpty(payload),
    }),
    /** The root listens for this action and configures the application again. */
    reloadApp: () => initialState,
  },
});

export const { updateAppConfigState, updateAppConfigFailureReason, changeAppState, reloadApp } = appStateSlice.actions;
