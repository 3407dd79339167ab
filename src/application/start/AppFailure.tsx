import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { EditionTheme, useEdition } from '../../app-theme';
import { store } from '../../store';
import { FailureNotice } from '../screens/system/FailureNotice';

const OwnTheme = ({ children }: { children: ReactNode }) => (
  <EditionTheme customerKey={useEdition()}>{children}</EditionTheme>
);

/** What stands in for the whole application. It needs nothing of what a start brings. */
export const AppFailure = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <Provider store={store}>
    <SafeAreaProvider>
      <OwnTheme>
        <FailureNotice onTryAgain={onTryAgain} />
      </OwnTheme>
    </SafeAreaProvider>
  </Provider>
);
