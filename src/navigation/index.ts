export { useFocusEffect } from '@react-navigation/native';
export { isIdentifier } from './addresses';
export type * from './controllers';
export { toHomeScreen } from './home-address';
export { defaultNavigationTheme, NavigationProvider } from './NavigationProvider';
export { navigationSDK } from './navigation-sdk';
export type * from './routes';
export type * from './types';
