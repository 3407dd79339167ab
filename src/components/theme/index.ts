export { getStyles, gradientBorderWidth } from './container-styles';
export { KsContainer, type KsContainerProps } from './KsContainer';
export { KsIcon, type KsIconProps } from './KsIcon';
export { KsLinearGradients, type KsLinearGradientsProps } from './KsLinearGradients';
export { KsSvg } from './KsSvg';
export { KsThemeProvider, type KsThemeProviderProps } from './KsThemeProvider';
export { type OverlayGradient, renderOverlayGradient } from './overlay-gradient';
export { type FocusProps, PressableWrapper, type PressableWrapperProps } from './PressableWrapper';
export * from './registries';
export {
  type CustomerTheme,
  type Scale,
  type ScaledTheme,
  type SelectDeviceType,
  ThemeScaleAdapter,
} from './scaled-theme';
export * from './styles';
export { TouchableOpacityWrapper, type TouchableOpacityWrapperProps } from './TouchableOpacityWrapper';
export { memoByTheme, type StyleArgument, ThemeProvider, themedStyles, useTheme } from './theme-context';
export * from './token-styles';
export type * from './tokens';
