import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import type { RouteName } from '../../navigation';
import { FocusPage } from '../../platform/focus';
import { comesFirst } from '../../platform/line';
import { useLoad } from '../../store';
import { ErrorBoundary } from '../components/ErrorBoundary';
import { LateSpinner } from '../components/LateSpinner';
import { NotAvailableScreen } from '../screens/not-available/NotAvailableScreen';
import { ErrorDisplayTemplate } from '../screens/system/ErrorDisplayTemplate';
import { FailureNotice } from '../screens/system/FailureNotice';
import { openScreen, type ScreenProps } from './screens';

const MissingScreen = ({ route }: ScreenProps<RouteName>) => <NotAvailableScreen name={route.name} />;

const fetchScreen = async (name: string) => (await comesFirst(Promise.resolve(openScreen(name)))) ?? MissingScreen;

/** The screen, unless its code has to be fetched first. */
function openAtOnce(name: string) {
  const screen = openScreen(name);
  if (!(screen instanceof Promise)) return screen ?? MissingScreen;
  screen.catch(() => undefined); // whoever fetches it learns of the failure
  return undefined;
}

const EmptyScreen = ({ children }: { children?: ReactNode }) => (
  <View style={{ flex: 1, backgroundColor: useTheme().colors.background }}>{children}</View>
);

function ScreenBelow({ onOpen }: { onOpen: () => void }) {
  useFocusEffect(onOpen);
  return <EmptyScreen />;
}

/** Draws whichever screen is registered for its route, and fetches its code when it's opened for the first time. */
function OpenScreen(props: ScreenProps<RouteName>) {
  const { name } = props.route;
  const text = useText();
  // In a record, because a state setter would call a component that it's given.
  const [here] = useState(() => ({ Screen: openAtOnce(name) }));
  const code = useLoad(fetchScreen, here.Screen ? undefined : name);
  const Screen = here.Screen ?? code.data;
  if (Screen) return <Screen {...props} />;
  if (!code.error) {
    return (
      <EmptyScreen>
        <LateSpinner />
      </EmptyScreen>
    );
  }
  return (
    <ErrorDisplayTemplate
      title={text('noInternet.title')}
      description={text('noInternet.description')}
      primaryButtonText={text('noInternet.tryAgain')}
      onPrimaryButtonPress={code.reload}
    />
  );
}

interface PageProps {
  navigation: Pick<ScreenProps<RouteName>['navigation'], 'canGoBack' | 'goBack'> & {
    addListener(event: never, listener: (event: { data?: { closing?: boolean } }) => void): () => void;
  };
  children: ReactNode;
}

/** The focus comes back to where it was on the page. */
function ReturningFocus({ navigation, children }: PageProps) {
  const onAppear = useCallback(
    (listener: () => void) =>
      navigation.addListener('transitionEnd' as never, ({ data }) => {
        if (!data?.closing) listener();
      }),
    [navigation],
  );
  return <FocusPage onAppear={onAppear}>{children}</FocusPage>;
}

/** Keeps an error to the page that it's on: what stands around it, and the way back, stay there. */
export const PageBoundary = ({ navigation, children }: PageProps) => (
  <ReturningFocus navigation={navigation}>
    <ErrorBoundary
      renderNotice={(tryAgain) => (
        <FailureNotice onTryAgain={tryAgain} onGoBack={navigation.canGoBack() ? navigation.goBack : undefined} />
      )}
    >
      {children}
    </ErrorBoundary>
  </ReturningFocus>
);

/**
 * A reload brings back the pages below the one in front. Each of them begins when the viewer gets there: all at once
 * they'd ask for so much that the page in front had to wait. The home page knows which of its tabs is open.
 */
export function RouteScreen(props: ScreenProps<RouteName>) {
  const { navigation, route } = props;
  const [isOpen, setIsOpen] = useState(() => route.name === 'Home' || navigation.isFocused());
  const open = useCallback(() => setIsOpen(true), []);
  if (!isOpen) return <ScreenBelow onOpen={open} />;
  return (
    <PageBoundary navigation={navigation}>
      <OpenScreen {...props} />
    </PageBoundary>
  );
}
