import { NavigationContext } from '@react-navigation/native';
import { act } from '@testing-library/react';
import type { ReactNode } from 'react';

/** A screen of the navigator whose focus the test moves. */
export function createScreen() {
  const listeners = new Set<{ name: string; run: () => void }>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(name: string, run: () => void) {
      const listener = { name, run };
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const setFocus = (next: boolean) =>
    act(async () => {
      isFocused = next;
      for (const { name, run } of [...listeners]) if (name === (next ? 'focus' : 'blur')) run();
    });
  return {
    Screen: ({ children }: { children: ReactNode }) => (
      <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
    ),
    focus: () => setFocus(true),
    blur: () => setFocus(false),
  };
}
