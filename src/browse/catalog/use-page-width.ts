import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useRef, useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { useDimensionsStore } from '../../utils';

const readWidth = () => useDimensionsStore.getState().dimensions.width;
/** The store follows the window a little later. */
const isSettled = () => readWidth() === Dimensions.get('window').width;

/**
 * The width to draw a page for. One that another covers keeps its own: a film lies on its side before an upright page,
 * which would be drawn anew for nobody, and once more when the film closes.
 */
export function usePageWidth(): number {
  const navigation = use(NavigationContext);
  const held = useRef(readWidth());
  const read = useCallback(() => {
    if ((navigation?.isFocused() ?? true) && isSettled()) held.current = readWidth();
    return held.current;
  }, [navigation]);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [useDimensionsStore.subscribe(onChange), navigation?.addListener('focus', onChange)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, read);
}
