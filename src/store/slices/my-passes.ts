import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { MyPassesState } from '../../types';
import { resetUser } from './user';

const initialState: MyPassesState = { subscriptions: [], passesContent: [], isLoading: false };

/** The event passes that the viewer has bought. */
export const myPassesSlice = createSlice({
  name: 'myPasses',
  initialState,
  reducers: {
    updateMyPasses: (state, { payload }: PayloadAction<Partial<MyPassesState>>) => ({ ...state, ...payload }),
  },
  extraReducers: (builder) => {
    builder.addCase(resetUser, () => initialState);
  },
});

export const { updateMyPasses } = myPassesSlice.actions;
