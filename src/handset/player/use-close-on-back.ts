import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useLatest } from '../../components';

/** Leads back from what is open over the film, and not out of the film. */
export function useCloseOnBack(isOpen: boolean, close: () => void): void {
  const latest = useLatest(close);
  useEffect(() => {
    if (!isOpen) return;
    const backPresses = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current();
      return true;
    });
    return () => backPresses.remove();
  }, [isOpen, latest]);
}
