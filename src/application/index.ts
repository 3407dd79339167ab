export { AppBackground, type AppBackgroundProps } from './components/AppBackground';
export { AppBar } from './components/AppBar';
export { getAiringImageUrl } from './components/airing-image';
export { BackgroundPicture } from './components/BackgroundPicture';
export { CardGrid, CardGridShimmer } from './components/CardGrid';
export { ColumnScrollView } from './components/ColumnScrollView';
export { CrossFade } from './components/CrossFade';
export { useHeroInterval, useLiveRailsRefresh } from './components/catalog-times';
export { getChildKind } from './components/child-profile';
export { BottomSheet, type BottomSheetHandle, ConfirmationModal, InfoCard } from './components/confirmation';
export {
  AudioDescTag,
  CCTag,
  ContentInfoTag,
  DetailsTopBar,
  detailsShimmerStyles,
  FloatingTopBar,
  type FloatingTopBarHandle,
  getCardWidthConfig,
  getGridShimmerCardsVisibleConfig,
  HeroDescription,
  HeroFrame,
  PAGE_SIZE,
  RatingTag,
  ShimmerText,
  selectEnhancedDeviceType,
  useGridColumns,
  useIsWide,
} from './components/details';
export { EndlessScrollView } from './components/EndlessScrollView';
export { useResourceEntitled } from './components/entitlement-answers';
export { FormKeyboardTemplate } from './components/FormKeyboardTemplate';
export { FormScrollView } from './components/FormScrollView';
export { useHomeScreenTopTabsState } from './components/home-top-tabs-state';
export { Container, InputErrorBadge } from './components/InputErrorBadge';
export { Feedback, InputWithFeedback, useFieldHeight } from './components/InputWithFeedback';
export { LateSpinner } from './components/LateSpinner';
export { LoadingSpinner } from './components/LoadingSpinner';
export {
  getTypedAddress,
  openAccountDetailsUpdate,
  openHelpDesk,
  openHouseRules,
  openPrivacyPolicy,
  updateMarketingEmailSubscription,
  useTypedAddress,
  useWebsite,
} from './components/links';
export { MainScreenHeader } from './components/MainScreenHeader';
export {
  hasAcceptedMarketingEmails,
  setContactTermsConditionsV1,
  toMarketingConsent,
} from './components/marketing-consent';
export { NoticeButton, SECONDARY_BUTTON } from './components/NoticeButton';
export { PageScrollView } from './components/PageScrollView';
export { PageTitle, usePageName } from './components/PageTitle';
export { getColumn, getPageSide, WIDE_SCREEN_INSET } from './components/page-side';
export { SettingsRow } from './components/SettingsRow';
export { Shimmer, ShimmerBox } from './components/Shimmer';
export { Spinner } from './components/Spinner';
export { CollectionsScreenShimmer } from './components/shimmers/grid';
export { HeroBannerShimmer, HomeListShimmer, ShimmerHomeTab } from './components/shimmers/rails';
export { slide } from './components/slide';
export { TranslucentView } from './components/TranslucentView';
export { useAlert } from './components/use-alert';
export { useHeight } from './components/use-height';
export { useHidingBar } from './components/use-hiding-bar';
export { useShimmerDelay } from './components/use-shimmer-delay';
export { useSingleRun } from './components/use-single-run';
export { getLandingRoute } from './navigator/first-route';
export { PageBoundary, RouteScreen } from './navigator/RouteScreen';
export { registerScreens, type ScreenProps } from './navigator/screens';
export { pushNotificationManager } from './permissions/push-notification-manager';
export { ResourceCell } from './roots/ResourceCell';
export { registerPart } from './roots/register-part';
export { ErrorDisplayTemplate } from './screens/system/ErrorDisplayTemplate';
export { canTurnScreen, lockToLandscape, lockToPortrait } from './start/orientation';
export { useSplashStatus } from './start/splash-status';
export { useAppIsReady, useAppStartReport } from './start/use-app-is-ready';
