import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DynamicTagColorsState } from '../../types';

const initialState: DynamicTagColorsState = { loading: false };

/** The badge colours that the service gives to content tags. */
export const dynamicTagColorsSlice = createSlice({
  name: 'dynamicTagColors',
  initialState,
  reducers: {
    updateDynamicTagColors: (state, { payload }: PayloadAction<Partial<DynamicTagColorsState>>) => ({
      ...state,
      ...payload,
    }),
  },
});

export const { updateDynamicTagColors } = dynamicTagColorsSlice.actions;
