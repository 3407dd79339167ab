import { memo, useEffect, useRef, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { EditionTheme } from '../../app-theme';
import { useTheme } from '../../components';
import { useAppSessionCleanup, useSessionRepair } from '../../controller';
import { playerStore } from '../../player';
import { useAppSelector } from '../../store';
import { getCurrentDeviceTypeSync, useDimensionsStore } from '../../utils';
import { FullScreenLoader } from '../components/FullScreenLoader';
import { AppNavigator } from '../navigator/AppNavigator';
import { lockToPortrait } from '../start/orientation';
import { useRNComponentsGlobalEventHandler } from '../watchers/component-questions';
import { useConfigureIterable } from '../watchers/configure-iterable';
import { useConfigureThirdParty } from '../watchers/crash-reporting';
import { useShowNetworkFailure } from '../watchers/network-failure';
import { useSyncProfileOnSetProfiles } from '../watchers/profile-selection';
import { useHandleSegmentsAnalyticsGlobalEvents, useSplashScreenAnalytics } from '../watchers/segment-reports';

/** The screens are laid out anew under it. */
const LOADER_MS = 2000;

/** Listens, for as long as the application is shown, to what concerns all of it. What it hears draws nothing. */
function Watchers() {
  useAppSessionCleanup();
  useSessionRepair();
  useConfigureIterable();
  useConfigureThirdParty();
  useRNComponentsGlobalEventHandler();
  useHandleSegmentsAnalyticsGlobalEvents();
  useSplashScreenAnalytics();
  useShowNetworkFailure();
  useSyncProfileOnSetProfiles();
  return null;
}

/** A loader that shows until two seconds after the last change of the device class. It never covers a film. */
const useResizeLoader = () => {
  const [isShown, setIsShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const show = () => {
    if (playerStore.getState().resource) return;
    clearTimeout(timer.current);
    setIsShown(true);
    timer.current = setTimeout(() => setIsShown(false), LOADER_MS);
  };
  return { isShown, show };
};

const Screens = memo(function Screens() {
  const { background } = useTheme().colors;
  return (
    <GestureHandlerRootView style={{ flex: 1, backgroundColor: background }}>
      <AppNavigator />
    </GestureHandlerRootView>
  );
});

/** The configured application: its watchers, its look and its screens. */
export function AppContainer() {
  const dynamicTagColors = useAppSelector((state) => state.dynamicTagColors.dynamicTagColors);
  const loader = useResizeLoader();

  const deviceType = getCurrentDeviceTypeSync();
  useEffect(() => {
    const held = useDimensionsStore.getState();
    if (held.deviceType !== deviceType) held.initializeDimensions();
  }, [deviceType]);
  useEffect(() => {
    void lockToPortrait();
  }, []);

  return (
    <>
      <Watchers />
      <FullScreenLoader shown={loader.isShown} />
      <EditionTheme dynamicTagColors={dynamicTagColors} onDeviceTypeChange={loader.show}>
        <Screens />
      </EditionTheme>
    </>
  );
}
