// react-native-web plus the names that libraries import but it lacks.
import { View } from 'react-native-web';

export * from 'react-native-web';
export const TVFocusGuideView = View;
export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing: (name: string) => {
    throw new Error(`No native module ${name} on web`);
  },
};
export const useTVEventHandler = () => {};
