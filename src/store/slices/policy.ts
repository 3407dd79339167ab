import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PolicyState } from '../../types';

const initialState: PolicyState = {};

/** Query parameters that every catalog request carries. */
export const policySlice = createSlice({
  name: 'policy',
  initialState,
  reducers: {
    /** A field given without a value clears the old one. */
    setPolicy: (state, { payload }: PayloadAction<PolicyState>) => ({ ...state, ...payload }),
    resetPolicy: () => initialState,
  },
});

export const { setPolicy, resetPolicy } = policySlice.actions;
