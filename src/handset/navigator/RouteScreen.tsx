import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import type { RouteName } from '../../navigation';
import { NotAvailableScreen } from '../screens/not-available/NotAvailableScreen';
import { ErrorDisplayTemplate } from '../screens/system/ErrorDisplayTemplate';
import { openScreen, type ScreenProps } from './screens';

const MissingScreen = ({ route }: ScreenProps<RouteName>) => <NotAvailableScreen name={route.name} />;

/** Draws whichever screen is registered for its route, and fetches its code when it's opened for the first time. */
export function RouteScreen(props: ScreenProps<RouteName>) {
  const { name } = props.route;
  const { colors } = useTheme();
  const text = useText();
  // In a record, because a state setter would call a component that it's given.
  const [{ Screen }, setScreen] = useState(() => {
    const screen = openScreen(name);
    return { Screen: screen instanceof Promise ? undefined : (screen ?? MissingScreen) };
  });
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every attempt fetches once more
  useEffect(() => {
    if (Screen) return;
    let isWanted = true;
    Promise.resolve(openScreen(name)).then(
      (screen) => isWanted && setScreen({ Screen: screen ?? MissingScreen }),
      () => isWanted && setHasFailed(true),
    );
    return () => {
      isWanted = false;
    };
  }, [Screen, name, attempt]);

  const retry = () => {
    setHasFailed(false);
    setAttempt((count) => count + 1);
  };
  if (Screen) return <Screen {...props} />;
  if (!hasFailed) return <View style={{ flex: 1, backgroundColor: colors.background }} />;
  return (
    <ErrorDisplayTemplate
      title={text('noInternet.title')}
      description={text('noInternet.description')}
      primaryButtonText={text('noInternet.tryAgain')}
      onPrimaryButtonPress={retry}
    />
  );
}
