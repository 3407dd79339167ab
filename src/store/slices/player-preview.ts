import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ActiveScreen, PlayerPreviewState } from '../../types';

const initialState: PlayerPreviewState = { previewWidthFraction: 1, enablePreview: true, enableVideoPreview: false };

/** The preview player behind heroes and rails. */
export const playerPreviewSlice = createSlice({
  name: 'playerPreview',
  initialState,
  reducers: {
    updateVideoPreviewProps(state, { payload }: PayloadAction<Pick<PlayerPreviewState, 'previewWidthFraction'>>) {
      state.previewWidthFraction = payload.previewWidthFraction;
    },
    setPreviewImageUrl(state, { payload }: PayloadAction<string | undefined>) {
      state.previewImageUrl = payload;
    },
    setIsBannerActive(state, { payload }: PayloadAction<boolean>) {
      state.isBannerActive = payload;
    },
    setActiveScreen(state, { payload }: PayloadAction<ActiveScreen | undefined>) {
      state.activeScreen = payload;
    },
    updateEnablePreview(state, { payload }: PayloadAction<Pick<PlayerPreviewState, 'enablePreview'>>) {
      state.enablePreview = payload.enablePreview;
    },
    updateEnableVideoPreview(state, { payload }: PayloadAction<Pick<PlayerPreviewState, 'enableVideoPreview'>>) {
      state.enableVideoPreview = payload.enableVideoPreview;
    },
  },
});

export const {
  updateVideoPreviewProps,
  setPreviewImageUrl,
  setIsBannerActive,
  setActiveScreen,
  updateEnablePreview,
  updateEnableVideoPreview,
} = playerPreviewSlice.actions;
