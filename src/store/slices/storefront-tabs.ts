import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { StorefrontTabsState } from '../../types';

const initialState: StorefrontTabsState = { storefrontId: '', tabs: [] };

export const storefrontTabsSlice = createSlice({
  name: 'storefrontTabs',
  initialState,
  reducers: {
    updateStorefrontTabs: (_state, { payload }: PayloadAction<StorefrontTabsState>) => ({
      storefrontId: payload.storefrontId,
      storefrontName: payload.storefrontName,
      tabs: payload.tabs,
      readAt: payload.readAt,
    }),
    resetStorefrontTabs: () => initialState,
  },
});

export const { updateStorefrontTabs, resetStorefrontTabs } = storefrontTabsSlice.actions;
