import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { NetworkContextProvider } from '../controller';
import { hideBootSplash } from '../platform/splash';
import { PersistenceGate, store } from '../store';
import { ErrorBoundary } from './components/ErrorBoundary';
import { AppFailure } from './start/AppFailure';
import { ConfiguredApp } from './start/ConfiguredApp';
import { lockToPortrait } from './start/orientation';
import { SegmentAnalyticsProvider } from './start/SegmentAnalyticsProvider';
import { startApplication } from './start/start-application';

export function App() {
  const [persistence] = useState(startApplication);
  useEffect(() => {
    void hideBootSplash({ fade: true });
    void lockToPortrait();
  }, []);
  return (
    <>
      {/* Every edition's ground is dark, whatever the system's is. */}
      <StatusBar barStyle="light-content" />
      <ErrorBoundary renderNotice={(startAnew) => <AppFailure onTryAgain={startAnew} />}>
        <SegmentAnalyticsProvider>
          <Provider store={store}>
            <PersistenceGate persistence={persistence}>
              <NetworkContextProvider>
                <ConfiguredApp />
              </NetworkContextProvider>
            </PersistenceGate>
          </Provider>
        </SegmentAnalyticsProvider>
      </ErrorBoundary>
    </>
  );
}
