import { createSlice } from '@reduxjs/toolkit';
import type { SplashState } from '../../types';

const initialState: SplashState = { showSplash: true, isAppReady: false };

export const splashSlice = createSlice({
  name: 'splash',
  initialState,
  reducers: {
    showSplash(state) {
      state.showSplash = true;
    },
    hideSplash(state) {
      state.showSplash = false;
      state.isAppReady = true;
    },
  },
});

export const { showSplash, hideSplash } = splashSlice.actions;
