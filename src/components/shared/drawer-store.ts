import { create } from 'zustand';

export type DrawerStatus = 'open' | 'closed';

interface DrawerState {
  drawerStatus: DrawerStatus;
  updateDrawerStatus: (status: DrawerStatus) => void;
  /** The menu item of the screen shown. */
  currentTab?: string;
  /** The menu item that has the focus while the drawer is open. */
  focusedTab?: string;
  /** Pixels; absent until the drawer has measured itself. */
  collapsedDrawerWidth?: number;
  /** Changes with every selection in the drawer, also of the item already shown. */
  drawerSelectionState: number;
}

/** The television drawer, as the screens beside it need to know it. */
export const useDrawerStore = create<DrawerState>((set) => ({
  drawerStatus: 'closed',
  updateDrawerStatus: (drawerStatus) => set({ drawerStatus }),
  drawerSelectionState: 0,
}));

export const updateCurrentTab = (currentTab: string) => useDrawerStore.setState({ currentTab });
export const updateFocusedTab = (focusedTab: string) => useDrawerStore.setState({ focusedTab });
export const updateCollapsedDrawerWidth = (collapsedDrawerWidth: number) =>
  useDrawerStore.setState({ collapsedDrawerWidth });
export const markDrawerSelection = () =>
  useDrawerStore.setState(({ drawerSelectionState }) => ({ drawerSelectionState: drawerSelectionState + 1 }));
