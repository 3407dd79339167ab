// The component library as the rest of the application sees it. Code inside the library imports the modules themselves.
export * from './atoms';
export {
  type ResourceEntitlementStatus,
  RNComponentsEvents,
  RNComponentsGlobalEventsType,
} from './events';
export * from './functions';
export * from './molecules';
export * from './organisms';
export * from './shared';
export * from './templates';
export type {
  BorderToken,
  ColorToken,
  CustomerTheme,
  GradientToken,
  IconDrawing,
  IconMap,
  IconSizeToken,
  RadiusToken,
  ScaledTheme,
  SpacingToken,
  SvgMap,
  TextSizeToken,
  TokenShorthand,
  TypographyToken,
} from './theme';
export {
  getBorderRadiusStyle,
  getBorderWidthStyle,
  getMarginStyle,
  getOriginalGradientProps,
  getPaddingStyle,
  getSizeFromPercentage,
  getTotalHorizontalPaddingValue,
  getTypography,
  KsContainer,
  type KsContainerProps,
  KsThemeProvider,
  type KsThemeProviderProps,
  memoByTheme,
  renderOverlayGradient,
  ThemeProvider,
  TouchableOpacityWrapper,
  type TouchableOpacityWrapperProps,
  themedStyles,
  useIcons,
  useImageSource,
  useSvgs,
  useTheme,
} from './theme';
