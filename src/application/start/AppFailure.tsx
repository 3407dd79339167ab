import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { EditionTheme } from '../../app-theme';
import { store } from '../../store';
import { FailureNotice } from '../screens/system/FailureNotice';

/** What stands in for the whole application. It needs nothing of what a start brings. */
export const AppFailure = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <Provider store={store}>
    <SafeAreaProvider>
      <EditionTheme>
        <FailureNotice onTryAgain={onTryAgain} />
      </EditionTheme>
    </SafeAreaProvider>
  </Provider>
);
