import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ScreenRoutes } from '../../navigation';

type ScreenName = keyof ScreenRoutes;

/** What the screen of a route is given: `ScreenProps<'LoginPassword'>` has `route.params.email`. */
export type ScreenProps<Name extends ScreenName> = NativeStackScreenProps<ScreenRoutes, Name>;

type Screen<Name extends ScreenName> = ComponentType<ScreenProps<Name>> | ComponentType<object>;
type ScreenLoader<Name extends ScreenName> = () => Screen<Name> | Promise<Screen<Name>>;

// biome-ignore lint/suspicious/noExplicitAny: every route has parameters of its own; `registerScreens` checks them
type AnyScreen = ComponentType<any>;

const loaders = new Map<string, () => AnyScreen | Promise<AnyScreen>>();
const loaded = new Map<string, AnyScreen>();

/** Gives routes their screens. Each folder of screens calls it in its `register.ts`. */
export const registerScreens = (screens: { [Name in ScreenName]?: ScreenLoader<Name> }): void => {
  for (const [name, load] of Object.entries(screens)) {
    loaded.delete(name);
    loaders.set(name, load);
  }
};

/** The screen of a route, at once if its code is here; nothing for a route that has none. */
export const openScreen = (name: string): AnyScreen | Promise<AnyScreen> | undefined => {
  const known = loaded.get(name);
  if (known) return known;
  const keep = (screen: AnyScreen) => {
    loaded.set(name, screen);
    return screen;
  };
  const answer = loaders.get(name)?.();
  if (!answer) return undefined;
  return answer instanceof Promise ? answer.then(keep) : keep(answer);
};
