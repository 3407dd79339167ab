export { CARD_ONLY_PROP_KEYS, withoutCardProps } from './card-only-props';
export {
  type DrawerStatus,
  markDrawerSelection,
  updateCollapsedDrawerWidth,
  updateCurrentTab,
  updateFocusedTab,
  useDrawerStore,
} from './drawer-store';
export { later } from './later';
export { LocalizedTextsProvider, useLocalizedTexts } from './localized-texts';
export { moderateScale, scale } from './scale';
export { useFadeIn } from './use-fade-in';
export { useIsScreenCurrent } from './use-is-screen-current';
export { useKsSafeAreaInsets } from './use-ks-safe-area-insets';
export { useLatest } from './use-latest';
