import { createContext, useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { ScaledTheme } from './scaled-theme';

const ThemeContext = createContext<ScaledTheme | null>(null);

/** Makes a scaled theme current for everything below it. */
export const ThemeProvider = ThemeContext.Provider;

/** The current theme. The object stays the same until the screen or the edition changes, so it can key a cache. */
export function useTheme(): ScaledTheme {
  const theme = useContext(ThemeContext);
  if (!theme) throw new Error('useTheme must be used within a KsThemeProvider');
  return theme;
}

/** What a style function may depend on besides the theme: values that can be compared and that take few forms. */
export type StyleArgument = string | number | boolean | null | undefined | readonly (string | null)[];

const keyOf = (argument: StyleArgument) => (Array.isArray(argument) ? `[${argument}]` : String(argument));

/**
 * Remembers what `build` made of a theme and a few plain arguments, for as long as that theme lives. All components
 * that ask for the same look share one result.
 */
export function memoByTheme<Arguments extends readonly StyleArgument[], Result>(
  build: (theme: ScaledTheme, ...rest: Arguments) => Result,
): (theme: ScaledTheme, ...rest: Arguments) => Result {
  const results = new WeakMap<ScaledTheme, Map<string, Result>>();
  return (theme, ...rest) => {
    let ofTheme = results.get(theme);
    if (!ofTheme) results.set(theme, (ofTheme = new Map()));
    let key = '';
    for (const argument of rest) key += `${keyOf(argument)}\n`;
    let result = ofTheme.get(key);
    if (result === undefined) ofTheme.set(key, (result = build(theme, ...rest)));
    return result;
  };
}

/**
 * Turns a function of the theme into a hook that gives its style sheet:
 *
 *     const useStyles = themedStyles((theme, focused: boolean) => ({
 *       box: { backgroundColor: focused ? theme.colors.primary : theme.colors.background, padding: theme.spacings.sm },
 *     }));
 *     const styles = useStyles(isFocused);
 */
export function themedStyles<Arguments extends readonly StyleArgument[], Styles extends StyleSheet.NamedStyles<Styles>>(
  build: (theme: ScaledTheme, ...rest: Arguments) => Styles | StyleSheet.NamedStyles<Styles>,
): (...rest: Arguments) => Styles {
  const stylesOf = memoByTheme(
    (theme: ScaledTheme, ...rest: Arguments): Styles => StyleSheet.create(build(theme, ...rest) as Styles),
  );
  return (...rest) => stylesOf(useTheme(), ...rest);
}
