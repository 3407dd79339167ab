import { type ComponentType, useLayoutEffect } from 'react';
import { screenCapture } from '../platform/screen-capture';

export interface SecureScreenOptions {
  enabled: boolean;
  /** A covered screen never takes touches. */
  blockInteraction?: true;
  /** What was typed stays while the application is away. */
  clearDataOnInactive?: false;
}

/** What the guard uses of a route's navigation object. */
interface ScreenNavigation {
  isFocused?(): boolean;
  addListener?(event: 'focus' | 'blur', listener: () => void): () => void;
}

const useScreenCaptureGuard = (enabled: boolean, navigation?: ScreenNavigation) => {
  useLayoutEffect(() => {
    if (!enabled) return;
    let release: (() => void) | undefined;
    const guard = () => {
      release ??= screenCapture.protect();
    };
    const end = () => {
      release?.();
      release = undefined;
    };
    // a screen stays mounted below those opened from it, and they may be captured
    if (navigation?.isFocused?.() ?? true) guard();
    const subscriptions = [navigation?.addListener?.('focus', guard), navigation?.addListener?.('blur', end)];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe?.();
      end();
    };
  }, [enabled, navigation]);
};

/** The same screen, kept out of screen captures and recordings while it shows. */
export const withSecureScreen = <Props extends object>(
  Screen: ComponentType<Props>,
  { enabled }: SecureScreenOptions,
): ComponentType<Props> => {
  const SecureScreen = (props: Props) => {
    useScreenCaptureGuard(enabled, (props as { navigation?: ScreenNavigation }).navigation);
    return <Screen {...props} />;
  };
  SecureScreen.displayName = `SecureScreen(${Screen.displayName ?? Screen.name})`;
  return SecureScreen;
};
