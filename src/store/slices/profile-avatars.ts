import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ProfileAvatarsState } from '../../types';

const initialState: ProfileAvatarsState = { loading: false };

/** The pictures that profiles can choose from. */
export const profileAvatarsSlice = createSlice({
  name: 'profileAvatars',
  initialState,
  reducers: {
    updateProfileAvatars: (state, { payload }: PayloadAction<Partial<ProfileAvatarsState>>) => ({
      ...state,
      ...payload,
    }),
  },
});

export const { updateProfileAvatars } = profileAvatarsSlice.actions;
