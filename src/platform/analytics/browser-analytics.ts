import { createEventOutbox } from '../event-outbox';
import type { NativeAnalytics } from './types';

interface PlaybackSession {
  /** As they were last set while it was the newest. */
  dimensions: object;
  metadata: object;
  request?: object;
  playerId?: string;
  isRunning?: boolean;
}
/** The part of the common data that describes no viewer; who is watching comes with each event. */
interface CommonData {
  application?: object;
  device?: object;
}

/** Completes events as the device's libraries would, and posts them. */
export const browserAnalytics = (): NativeAnalytics => {
  const outbox = createEventOutbox();
  const playbacks = new Map<number, PlaybackSession>();
  let context: CommonData = {};
  let applicationMetadata: object = {};
  let dimensions: object = {};
  let lastSession = 0;

  const post = (provider: 'newrelic' | 'npaw', event: string, attributes: object) =>
    outbox.add({ provider, event, attributes, context, timestamp: new Date().toISOString() });
  const postPlayback = (event: string, session: number, error?: object) => {
    const { dimensions: own, request, metadata, playerId } = playbacks.get(session) ?? {};
    post('npaw', event, { ...own, ...request, ...metadata, error, session, playerId });
  };
  const stop = async (session: number, error?: object) => {
    const playback = playbacks.get(session);
    if (playback?.isRunning || error) postPlayback('playback_stop', session, error);
    if (playback) playback.isRunning = false;
  };

  return {
    async initWithConfig(_analyticsConfig, { application, device }: CommonData) {
      context = { application, device };
      return true;
    },
    reportEvent: async (name, attributes) => post('newrelic', name, attributes),
    async setCustomDimension(next) {
      dimensions = next;
      const newest = playbacks.get(lastSession);
      if (newest) newest.dimensions = next;
    },

    startApplicationSession: async (timeToFirstScreenMs, timeToSplashMs) =>
      post('newrelic', 'application_start', { ...applicationMetadata, timeToFirstScreenMs, timeToSplashMs }),
    async updateApplicationMetadata(metadata) {
      applicationMetadata = { ...applicationMetadata, ...metadata };
    },

    reportUserAction: async (action, user) => post('newrelic', `user_${action}`, user),
    async endUserSession() {
      dimensions = {};
      for (const playback of playbacks.values()) playback.dimensions = {};
    },

    async createPlaybackSession() {
      lastSession += 1;
      playbacks.set(lastSession, { dimensions, metadata: {} });
      return lastSession;
    },
    async startPlaybackSession(session, request) {
      const playback = playbacks.get(session);
      if (!playback) throw new Error(`There is no playback session ${session}`);
      Object.assign(playback, { request, isRunning: true });
      postPlayback('playback_start', session);
    },
    async updatePlaybackMetadata(session, metadata) {
      const playback = playbacks.get(session);
      if (playback) playback.metadata = { ...playback.metadata, ...metadata };
    },
    async attachPlayer(session, playerId) {
      const playback = playbacks.get(session);
      if (playback) playback.playerId = playerId;
    },
    stopPlaybackSession: stop,
    async disposePlaybackSession(session) {
      await stop(session);
      playbacks.delete(session);
    },
  };
};
