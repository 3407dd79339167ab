import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { EditionTheme, loadCustomerThemes, useEdition } from '../../app-theme';
import { hideSplash, reloadApp, useAppDispatch } from '../../store';
import { AppConfigureError } from '../screens/system/AppConfigureError';
import { GeoRestriction } from '../screens/system/GeoRestriction';
import { NoInternetScreen } from '../screens/system/NoInternetScreen';
import { AppStartErrorType } from './app-start-error-type';

/** What stands in for the application when it can't start. It needs nothing of what a start brings. */
export function AppStartError({ errorType }: { errorType?: AppStartErrorType }) {
  const dispatch = useAppDispatch();
  const customerKey = useEdition();

  useEffect(() => {
    if (errorType) dispatch(hideSplash());
  }, [errorType, dispatch]);
  useEffect(() => {
    if (errorType) void loadCustomerThemes(customerKey); // a start that fails early hasn't declared the fonts
  }, [errorType, customerKey]);

  const retry = () => dispatch(reloadApp());
  if (!errorType) return null;
  return (
    <SafeAreaProvider>
      <EditionTheme customerKey={customerKey} language="en">
        {errorType === AppStartErrorType.Network && <NoInternetScreen onRetry={retry} />}
        {errorType === AppStartErrorType.AppConfig && <AppConfigureError />}
        {errorType === AppStartErrorType.GeoRestriction && <GeoRestriction />}
      </EditionTheme>
    </SafeAreaProvider>
  );
}
