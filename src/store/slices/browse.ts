import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { BrowseState } from '../../types';

const initialState: BrowseState = { showAppHeader: true, showAppBottomTabs: true, isPlayerFullscreen: false };

/** What of the frame around the screens shows. */
export const browseSlice = createSlice({
  name: 'browse',
  initialState,
  reducers: {
    setShowAppHeader(state, { payload }: PayloadAction<boolean>) {
      state.showAppHeader = payload;
    },
    setShowAppBottomTabs(state, { payload }: PayloadAction<boolean>) {
      state.showAppBottomTabs = payload;
    },
    setIsPlayerFullscreen(state, { payload }: PayloadAction<boolean>) {
      state.isPlayerFullscreen = payload;
    },
  },
});

export const { setShowAppHeader, setShowAppBottomTabs, setIsPlayerFullscreen } = browseSlice.actions;
