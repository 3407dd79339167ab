import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ClientApiParamsConfigState } from '../../types';

const initialState: ClientApiParamsConfigState = {};

export const clientApiParamsConfigSlice = createSlice({
  name: 'clientApiParamsConfig',
  initialState,
  reducers: {
    setClientParamsConfig: (state, { payload }: PayloadAction<ClientApiParamsConfigState>) => ({
      ...state,
      ...payload,
    }),
  },
});

export const { setClientParamsConfig } = clientApiParamsConfigSlice.actions;
