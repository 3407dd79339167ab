import { useEffect, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useIsScreenCurrent } from '../../../components';

const subscribe = (onChange: () => void) => {
  const changes = AppState.addEventListener('change', onChange);
  return () => changes.remove();
};
const isActive = () => AppState.currentState === 'active';

/** Whether a card may play by now: it has had the focus for a while, on a page that the viewer sees. */
export function useEligibility(isFocused: boolean, delayMs: number) {
  const isScreenCurrent = useIsScreenCurrent();
  const isEligible = useSyncExternalStore(subscribe, isActive) && isFocused && isScreenCurrent;
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    if (!isEligible) return;
    const timer = setTimeout(() => setIsDue(true), delayMs);
    return () => {
      clearTimeout(timer);
      setIsDue(false);
    };
  }, [isEligible, delayMs]);
  return { isEligible, isDue, isScreenCurrent };
}
