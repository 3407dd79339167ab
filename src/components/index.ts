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
// What theme sets are made of
export type {
  AtomStyles,
  BorderToken,
  BrowseTemplateStyle,
  CardFooterStyle,
  CardOverlayStyle,
  CardTemplate,
  ColorToken,
  CustomerTheme,
  GradientDef,
  GradientToken,
  IconDrawing,
  IconMap,
  IconSizeToken,
  IconStyle,
  MoleculeStyles,
  NamesOf,
  OrganismStyles,
  PremiumStyle,
  RadiusToken,
  ScaledTheme,
  Shadow,
  SpacingToken,
  SvgMap,
  TemplateStyles,
  TextSizeToken,
  ThemeStyles,
  ThemeTokens,
  TokenShorthand,
  TypographySet,
  TypographyToken,
} from './theme';
export {
  FOOTER_TAG_FIELDS,
  getBorderRadiusStyle,
  getBorderWidthStyle,
  getMarginStyle,
  getOriginalGradientProps,
  getPaddingStyle,
  getPlaceholderColor,
  getSizeFromPercentage,
  getTotalHorizontalPaddingValue,
  getTypography,
  KsContainer,
  type KsContainerProps,
  KsThemeProvider,
  type KsThemeProviderProps,
  memoByTheme,
  OVERLAY_TAG_FIELDS,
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
