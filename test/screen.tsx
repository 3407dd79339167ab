import { NavigationContext } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '../src/store';
import { renderThemed } from './themed';

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };
const navigation = { canGoBack: () => true, isFocused: () => true, addListener: () => () => undefined };

/** Draws a whole screen as the navigator would, with the store around it and a way back. */
export const renderScreen = (screen: ReactElement) =>
  renderThemed(
    <Provider store={store}>
      <SafeAreaInsetsContext.Provider value={NO_INSETS}>
        <NavigationContext.Provider value={navigation as never}>{screen}</NavigationContext.Provider>
      </SafeAreaInsetsContext.Provider>
    </Provider>,
  );
