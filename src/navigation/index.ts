export { useFocusEffect } from '@react-navigation/native';
export { defaultNavigationTheme, NavigationProvider } from './NavigationProvider';
export { navigationSDK } from './navigation-sdk';
export type * from './routes';
export type * from './types';
