import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { EnvironmentState } from '../../types';

const initialState: EnvironmentState = {};

/** The chosen deployment and edition. The choice survives restarts in secure storage. */
export const environmentSlice = createSlice({
  name: 'environment',
  initialState,
  reducers: {
    setEnvironment: (state, { payload }: PayloadAction<EnvironmentState>) => ({ ...state, ...payload }),
    setCustomerKey(state, { payload }: PayloadAction<string>) {
      state.customerKey = payload;
    },
    resetEnvironment: () => initialState,
  },
});

export const { setEnvironment, setCustomerKey, resetEnvironment } = environmentSlice.actions;
