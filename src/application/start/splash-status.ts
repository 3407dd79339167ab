import { useEffect, useState } from 'react';
import { moduleEvents, nativeModule, type SplashState } from '../../platform/native';

export const SPLASH_STATUS_CHANGED_EVENT = 'SplashStatusChanged';

/** Follows the film that the native side plays before the application: nothing should act underneath it. */
export function useSplashStatus() {
  const [splashState, setSplashState] = useState<SplashState>({ status: 'unknown' });
  useEffect(() => {
    let isWanted = true;
    const take = (state: SplashState) => isWanted && setSplashState(state);
    const subscription = moduleEvents('SplashVideoModule').addListener(SPLASH_STATUS_CHANGED_EVENT, take);
    nativeModule('SplashVideoModule')
      ?.getSplashState?.()
      .then(take, () => {}); // the next event tells
    return () => {
      isWanted = false;
      subscription.remove();
    };
  }, []);
  const { status } = splashState;
  return { status, splashState, isDismissed: status === 'dismissed' || status === 'failed' };
}
