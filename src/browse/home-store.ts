import { create } from 'zustand';
import type { CatalogTab } from '../api';

export interface HomeStore {
  /** All tabs of the storefront that is shown. */
  topTabs: CatalogTab[];
  storefrontId: string;
  setTopTabs: (tabs?: CatalogTab[]) => void;
  setStorefrontId: (storefrontId: string) => void;
  reset: () => void;
}

const NOTHING = { topTabs: [], storefrontId: '' };

/** The storefront that the home screen shows, for those outside it. */
export const useHomeStore = create<HomeStore>((set) => ({
  ...NOTHING,
  setTopTabs: (topTabs = []) => set({ topTabs }),
  setStorefrontId: (storefrontId) => set({ storefrontId }),
  reset: () => set(NOTHING),
}));
