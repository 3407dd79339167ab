import { useEffect, useState } from 'react';
import type { PlayerConfiguration } from '../context';
import { PlayerSDKInstance } from '../player-sdk';
import type { PlayerSDKConfig, UserAuthDelegate } from '../types';

/** Configures the player for as long as a screen shows, and gives what came of it last. */
export const usePlayerConfig = ({
  config,
  userAuthDelegate,
}: {
  config: PlayerSDKConfig;
  userAuthDelegate: UserAuthDelegate;
}): PlayerConfiguration | undefined => {
  const [configuration, setConfiguration] = useState<PlayerConfiguration>();
  useEffect(() => PlayerSDKInstance.init(config), [config]);
  useEffect(() => {
    let isWanted = true;
    PlayerSDKInstance.configurePlayer(userAuthDelegate).then(
      (result) => isWanted && setConfiguration(result),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [userAuthDelegate]);
  return configuration;
};
