import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { NetworkState } from '../../types';

const initialState: NetworkState = { isInternetReachable: true, showNetworkFailure: false };

export const networkSlice = createSlice({
  name: 'network',
  initialState,
  reducers: {
    updateInternetReachable(state, { payload }: PayloadAction<Omit<NetworkState, 'showNetworkFailure'>>) {
      state.isInternetReachable = payload.isInternetReachable;
      state.networkType = payload.networkType;
      if (payload.isInternetReachable) state.showNetworkFailure = false;
    },
    showNetworkFailure(state, { payload }: PayloadAction<boolean>) {
      state.showNetworkFailure = payload;
    },
  },
});

export const { updateInternetReachable, showNetworkFailure } = networkSlice.actions;
