import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GeoLocationState } from '../../types';

const initialState: GeoLocationState = {};

export const geoLocationSlice = createSlice({
  name: 'geoLocation',
  initialState,
  reducers: {
    setGeoLocation: (state, { payload }: PayloadAction<GeoLocationState>) => ({ ...state, ...payload }),
    resetGeoLocation: () => initialState,
  },
});

export const { setGeoLocation, resetGeoLocation } = geoLocationSlice.actions;
