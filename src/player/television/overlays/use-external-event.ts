import { useEffect } from 'react';
import { useLatest } from '../../../components';
import type { PlayerEvent } from '../shell-events';

export interface ExternalEventProps {
  /** What the shell or the player has said last, until an overlay has heard it. */
  externalEvent?: PlayerEvent;
  setExternalEvent: (event?: PlayerEvent) => void;
}

type Handlers = Partial<Record<PlayerEvent['name'], () => void>>;

export function useExternalEvent({ externalEvent, setExternalEvent }: ExternalEventProps, handlers: Handlers): void {
  const latest = useLatest(handlers);
  useEffect(() => {
    if (!externalEvent) return;
    latest.current[externalEvent.name]?.();
    setExternalEvent(undefined);
  }, [externalEvent, setExternalEvent, latest]);
}
