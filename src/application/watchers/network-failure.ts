import { useEffect } from 'react';
import { navigationSDK } from '../../navigation';
import { showNetworkFailure, startAppListening } from '../../store';

/** Several requests usually fail together. */
const SETTLE_MS = 500;

/** Opens the notice about the lost connection once requests fail for want of it. */
export function useShowNetworkFailure(): void {
  useEffect(() => {
    let pendingMove: ReturnType<typeof setTimeout>;
    const stopListening = startAppListening({
      actionCreator: showNetworkFailure,
      effect: ({ payload }) => {
        if (!payload || !navigationSDK.isReady()) return;
        clearTimeout(pendingMove);
        pendingMove = setTimeout(() => navigationSDK.navigate('NoNetwork'), SETTLE_MS);
      },
    });
    return () => {
      clearTimeout(pendingMove);
      stopListening();
    };
  }, []);
}
