import { create } from 'zustand';

interface HomeScreenTopTabsState {
  /** Of the whole bar over the home page: the pages below begin under it. */
  tabBarHeight: number;
  /** Of the part above the tabs. */
  headerHeight: number;
  selectedTabIndex: number;
  setTabBarHeight: (tabBarHeight: number) => void;
  setHeaderHeight: (headerHeight: number) => void;
  setSelectedTabIndex: (selectedTabIndex: number) => void;
  reset: () => void;
}

const START = { tabBarHeight: 0, headerHeight: 0, selectedTabIndex: 0 };

/** What the home page tells those around it about its top tabs. */
export const useHomeScreenTopTabsState = create<HomeScreenTopTabsState>((set) => ({
  ...START,
  setTabBarHeight: (tabBarHeight) => set({ tabBarHeight }),
  setHeaderHeight: (headerHeight) => set({ headerHeight }),
  setSelectedTabIndex: (selectedTabIndex) => set({ selectedTabIndex }),
  reset: () => set(START),
}));
