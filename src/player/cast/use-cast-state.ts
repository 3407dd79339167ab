import { useEffect, useState } from 'react';
import { moduleEvents } from '../../platform/native';
import { CastState, getCastModule } from './cast-module';

interface CastStateRecord {
  castState: number;
  castStateDescription: string;
  isCastButtonVisible: boolean;
  isLoading: boolean;
}

const UNKNOWN = 'UNKNOWN';
const NO_RECEIVER: CastStateRecord = {
  castState: CastState.NO_DEVICES_AVAILABLE,
  castStateDescription: CastState[CastState.NO_DEVICES_AVAILABLE],
  isCastButtonVisible: false,
  isLoading: true,
};

/** Whether there are cast receivers, and whether one is connected. */
export function useCastState() {
  const [state, setState] = useState(NO_RECEIVER);

  useEffect(() => {
    const update = (changes: Partial<CastStateRecord>) => setState((previous) => ({ ...previous, ...changes }));
    const cast = getCastModule();
    if (!cast?.getCastState) {
      update({ isLoading: false });
      return;
    }
    const readVisibility = async () => {
      if (cast.isChromeCastButtonAvailable) {
        update({ isCastButtonVisible: await cast.isChromeCastButtonAvailable() });
      }
    };
    const readState = async () => {
      const answer = await cast.getCastState?.();
      if (answer) {
        update({ castState: answer.castState, castStateDescription: answer.castStateDescription || UNKNOWN });
      }
      await readVisibility();
    };
    readState()
      .catch(() => undefined)
      .then(() => update({ isLoading: false }));
    const changes = moduleEvents('Cast').addListener('onCastStateChanged', ({ castState }) => {
      update({ castState, castStateDescription: CastState[castState] ?? UNKNOWN });
      readVisibility().catch(() => undefined);
    });
    return () => changes.remove();
  }, []);

  return {
    ...state,
    isConnected: state.castState === CastState.CONNECTED,
    isConnecting: state.castState === CastState.CONNECTING,
    isDeviceAvailable: state.castState === CastState.NOT_CONNECTED,
  };
}
