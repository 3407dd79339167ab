import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RefreshState } from '../../types';

const initialState: RefreshState = {};

/** The subscriber's refresh token; it survives restarts in secure storage. */
export const refreshSlice = createSlice({
  name: 'refresh',
  initialState,
  reducers: {
    setRefreshToken(state, { payload }: PayloadAction<string | undefined>) {
      state.refreshToken = payload;
    },
    resetRefreshState: () => initialState,
  },
});

export const { setRefreshToken, resetRefreshState } = refreshSlice.actions;
