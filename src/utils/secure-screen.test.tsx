import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { screenCapture } from '../platform/screen-capture';
import { withSecureScreen } from '.';

type Routes = { home: undefined; code: { email: string }; help: undefined };
const CodeScreen = ({ route }: NativeStackScreenProps<Routes, 'code'>) => (
  <Text>{`Code for ${route.params.email}`}</Text>
);
const PlainScreen = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

let guards = 0;
afterEach(() => vi.restoreAllMocks());

it('guards the screen only while it shows, and hands its parameters on', () => {
  vi.spyOn(screenCapture, 'protect').mockImplementation(() => {
    guards += 1;
    return () => {
      guards -= 1;
    };
  });
  const Stack = createNativeStackNavigator<Routes>();
  const SecureCode = withSecureScreen(CodeScreen, {
    enabled: true,
    blockInteraction: true,
    clearDataOnInactive: false,
  });
  const navigation = createNavigationContainerRef<Routes>();
  const view = render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="home" component={PlainScreen} />
        <Stack.Screen name="code" component={SecureCode} />
        <Stack.Screen name="help" component={PlainScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(guards).toBe(0);
  act(() => navigation.navigate('code', { email: 'a@b.c' }));
  expect(view.getByText('Code for a@b.c')).toBeTruthy();
  expect(guards).toBe(1);
  act(() => navigation.navigate('help'));
  expect(guards).toBe(0);
  act(() => navigation.goBack());
  expect(guards).toBe(1);
  act(() => navigation.goBack());
  expect(guards).toBe(0);
});
