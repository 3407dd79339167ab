import { moduleEvents, type NativeEvents, type Subscription } from '../../platform/native';

/** What a cast session reports; a listener takes what it needs. */
export interface CastListener {
  castStateChange?(playbackState?: string, bufferingState?: string, seekingState?: string): void;
  castProgressUpdate?(position?: number, duration?: number, playerContext?: unknown): void;
  castError?(error: unknown): void;
  castTrackVariantChanged?(payload: unknown): void;
  castTrackAvailabilityChanged?(payload: unknown): void;
  castPreloadStatusUpdated?(payload: unknown): void;
  /** The receiver has registered this device. */
  castSessionDeviceRegSuccess?(): void;
  castSessionDeviceRegErr?(error: unknown): void;
  castSessionStarted?(session: { castDeviceID: string }): void;
  castSessionStartFailed?(error: unknown): void;
  castSessionEnded?(): void;
  castSessionEndedError?(error: unknown): void;
  castCustomMessageReceived?(message: unknown): void;
}

type CastEvents = NativeEvents['KsZorCastAuthorizer'];
type CastEvent = keyof CastEvents;
const asTheyAre = (payload: unknown) => [payload];
const nothing = () => [];

/** What the listeners are told of each event. */
const ARGUMENTS: { [Event in CastEvent]: (payload: CastEvents[Event]) => unknown[] } = {
  castStateChange: (state) => [state.playbackState, state.bufferingState, state.seekingState],
  castProgressUpdate: (report) => [report.currentPosition, report.duration, report.playerContext],
  castError: asTheyAre,
  castTrackVariantChanged: asTheyAre,
  castTrackAvailabilityChanged: asTheyAre,
  castPreloadStatusUpdated: asTheyAre,
  castSessionDeviceRegSuccess: nothing,
  castSessionDeviceRegErr: asTheyAre,
  castSessionStarted: asTheyAre,
  castSessionStartFailed: asTheyAre,
  castSessionEnded: nothing,
  castSessionEndedError: asTheyAre,
  castCustomMessageReceived: asTheyAre,
};

const listeners = new Set<CastListener>();
let subscriptions: Subscription[] = [];

const forward = (event: CastEvent) =>
  moduleEvents('KsZorCastAuthorizer').addListener(event, (payload) => {
    for (const listener of [...listeners]) {
      (listener[event] as ((...values: unknown[]) => void) | undefined)?.(...ARGUMENTS[event](payload as never));
    }
  });

/** All listeners share one subscription to each event, for as long as there's one of them. */
export function addCastListener(listener: CastListener): void {
  if (listeners.size === 0) subscriptions = (Object.keys(ARGUMENTS) as CastEvent[]).map(forward);
  listeners.add(listener);
}

export function removeCastListener(listener: CastListener): void {
  if (!listeners.delete(listener) || listeners.size > 0) return;
  for (const subscription of subscriptions) subscription.remove();
  subscriptions = [];
}
