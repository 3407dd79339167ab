import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ResourceRecord, ResourcesState } from '../../types';

const initialState: ResourcesState = {};

/** The content records that several screens speak about. */
export const resourcesSlice = createSlice({
  name: 'resources',
  initialState,
  reducers: {
    setSelectedResource(state, { payload }: PayloadAction<ResourceRecord | undefined>) {
      state.selectedResource = payload;
    },
    setNowPlayingResource(state, { payload }: PayloadAction<ResourceRecord | undefined>) {
      state.nowPlayingResource = payload;
    },
    resetNowPlayingResource(state) {
      state.nowPlayingResource = undefined;
    },
    /** Moving within one record's cards keeps the held record, so that nothing is drawn again. */
    setFocusedResource(state, { payload }: PayloadAction<ResourceRecord | undefined>) {
      if (!payload || state.focusedResource?.id !== payload.id) state.focusedResource = payload;
    },
    resetFocusedResource(state) {
      state.focusedResource = undefined;
    },
    resetResources: () => initialState,
  },
});

export const {
  setSelectedResource,
  setNowPlayingResource,
  resetNowPlayingResource,
  setFocusedResource,
  resetFocusedResource,
  resetResources,
} = resourcesSlice.actions;
