/*
 * Walks through a stack of three pages and checks after each step which of them are drawn and
 * which are open to a screen reader. The two can differ: a page under a transparent one is still
 * drawn but no longer read.
 */
import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';
import { expect, it } from 'vitest';
import { createPageStack } from '.';

type Pages = { home: undefined; film: undefined; pass: undefined };
const Stack = createPageStack<Pages>();
const page = (text: string) => () => <Text>{text}</Text>;
const [Home, Film, Pass] = ['home', 'film', 'pass'].map(page);

/**
 * Climbs through all ancestors, since `display: none` on one of them doesn't show in the computed
 * style of the text itself. A text that isn't mounted counts as not drawn.
 */
const isDrawn = (text: string) => {
  for (let element = screen.queryByText(text); element; element = element.parentElement) {
    if (getComputedStyle(element).display === 'none') return false;
  }
  return !!screen.queryByText(text);
};
const isRead = (text: string) => !!screen.queryByText(text) && !screen.getByText(text).closest('[aria-hidden="true"]');

it('keeps covered pages without drawing them, and draws what a transparent one leaves open', () => {
  const navigation = createRef<NavigationContainerRef<Pages>>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="home" component={Home} />
        <Stack.Screen name="film" component={Film} />
        <Stack.Screen name="pass" component={Pass} options={{ presentation: 'transparentModal' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const home = screen.getByText('home');
  const seen = () => ['home', 'film', 'pass'].map((text) => [isDrawn(text), isRead(text)]);
  // Pairs of drawn and read. `gone` fits a hidden page as well as one that isn't mounted.
  const [open, covered, gone] = [
    [true, true],
    [true, false],
    [false, false],
  ];
  expect(seen()).toEqual([open, gone, gone]);
  act(() => navigation.current?.navigate('film'));
  expect(seen()).toEqual([gone, open, gone]);
  act(() => navigation.current?.navigate('pass'));
  expect(seen()).toEqual([gone, covered, open]);
  act(() => navigation.current?.goBack());
  act(() => navigation.current?.goBack());
  expect(seen()).toEqual([open, gone, gone]);
  // The same element as at first: the page was hidden in between, not mounted anew.
  expect(screen.getByText('home')).toBe(home);
});
