/*
 * Measures playback by pairing record ids with native session numbers. `startSession` and
 * `updateMetadata` open a session on demand, `attachPlayer` links a player to it, `stopSession`
 * ends the measurement and `disposeSession` also forgets the number. Starting and updating pass
 * failures on to the caller, whereas attaching and closing swallow them. Starts, updates and
 * closings also count as activity for the engagement session, when a runtime is set.
 */
import { type NativeAnalytics, nativeAnalytics } from '../../platform/analytics';
import { withoutSecrets } from '../../platform/event-outbox';
import type { ResourceRecord } from '../../types';
import { isLive } from '../../utils';
import { PlaybackSourceEnum } from '../enums';
import { getAnalyticsRuntime } from '../runtime';
import type { EventAttributes, PlaybackRequest, PlaybackStart } from '../types';

const noteActivity = () => getAnalyticsRuntime()?.engagement.noteActivity();

/**
 * The edition's attributes are spread last, so they replace the built-in ones of the same name.
 */
const getContentAttributes = (
  resource: ResourceRecord,
  language: string,
  livePlaybackMode?: string,
): EventAttributes => ({
  content_id: resource.id,
  content_name: resource.getTitle?.(language),
  content_type: resource.contentType,
  genre: resource.getGenres?.(language)[0],
  program_name: resource.programInfo?.getTitle?.(language),
  ...getAnalyticsRuntime()?.config.buildPlaybackAnalyticsData?.(resource, language, livePlaybackMode),
});

/** One native playback session for each content record that plays. */
export class PlayerAnalyticsSession {
  private static instance?: PlayerAnalyticsSession;
  /** By record id. Kept as promises, so that callers who come together share one session. */
  private readonly sessions = new Map<string, Promise<number>>();

  static getInstance(): PlayerAnalyticsSession {
    PlayerAnalyticsSession.instance ??= new PlayerAnalyticsSession();
    return PlayerAnalyticsSession.instance;
  }

  async startSession(start: PlaybackStart): Promise<void> {
    const id = start.resource?.id;
    const native = nativeAnalytics();
    if (!start.resource || !id || !native) return;
    // Built before the first await, so the container and journey are those of the moment of the
    // call, even if the viewer moves on while the session opens.
    const request = this.buildRequest(start.resource, start);
    const session = await this.open(native, id);
    try {
      // Until now they were those of the record before.
      const dimensions = getAnalyticsRuntime()?.config.getPlaybackDimensions?.(start.resource);
      // Awaited so that the dimensions are in place before the start; their failure is ignored and
      // doesn't stop the measurement.
      if (dimensions) await native.setCustomDimension(dimensions, undefined, false).catch(() => undefined);
      await native.startPlaybackSession(session, withoutSecrets(request));
    } catch (error) {
      // Forgotten so that the next start opens a new session instead of reusing one that was
      // refused.
      this.sessions.delete(id);
      throw error;
    }
    noteActivity();
  }

  /** Without a session for the record, one is made only when the record itself is given. */
  async updateMetadata(resourceId: string | undefined, metadata: object, resource?: ResourceRecord): Promise<void> {
    const native = nativeAnalytics();
    // Metadata for a record that isn't open is dropped unless the record comes along, so a late
    // update can't revive a disposed session.
    if (!resourceId || !native || !(this.hasSession(resourceId) || resource)) return;
    await native.updatePlaybackMetadata(await this.open(native, resourceId), withoutSecrets(metadata));
    noteActivity();
  }

  /** Tells the record's session which native player to follow; a record without one has session 0. */
  async attachPlayer(resourceId: string, playerId: number | string): Promise<void> {
    try {
      // A creation that failed rejects here and lands in the catch, so no player is attached then.
      const session = (await this.sessions.get(resourceId)) ?? 0;
      await nativeAnalytics()?.attachPlayer(session, String(playerId));
    } catch {
      // playback goes on unmeasured
    }
  }

  /**
   * Also true while the native session is still being created.
   */
  hasSession(resourceId: string): boolean {
    return this.sessions.has(resourceId);
  }

  /**
   * The session stays in the map, so starting the record again reuses its number until it is
   * disposed.
   */
  async stopSession({ resourceId, error }: { resourceId?: string; error?: object }): Promise<void> {
    await this.close(resourceId, (native, session) =>
      native.stopPlaybackSession(session, error && withoutSecrets(error)),
    );
  }

  async disposeSession(resourceId: string | undefined): Promise<void> {
    // `close` runs up to its first await at once and has picked the session by the time the entry
    // is deleted. Deleting before `closing` is awaited lets a new start for the same record open a
    // fresh session meanwhile.
    const closing = this.close(resourceId, (native, session) => native.disposePlaybackSession(session));
    if (resourceId) this.sessions.delete(resourceId);
    await closing;
  }

  /** Ends all sessions, as when the viewer signs out. */
  async reset(): Promise<void> {
    // The keys are copied into an array first, because each disposal removes its entry from the
    // map.
    await Promise.all([...this.sessions.keys()].map((resourceId) => this.disposeSession(resourceId)));
  }

  private open(native: NativeAnalytics, id: string) {
    const known = this.sessions.get(id);
    if (known) return known;
    const opening = native.createPlaybackSession();
    // Stored without an await in between; otherwise two callers could both find nothing and create
    // two sessions.
    this.sessions.set(id, opening);
    opening.catch(() => {
      // By now the record may have been disposed and opened again, so the entry goes only if it is
      // still this promise. The caller still sees the rejection through the returned promise.
      if (this.sessions.get(id) === opening) this.sessions.delete(id);
    });
    return opening;
  }

  private async close(id: string | undefined, end: (native: NativeAnalytics, session: number) => Promise<void>) {
    const native = nativeAnalytics();
    // A missing id becomes '', which is never a key, since opening requires a non-empty id.
    const session = this.sessions.get(id ?? '');
    if (!native || !session) return;
    noteActivity();
    try {
      await end(native, await session);
    } catch {
      // the playback is over, whatever its measurement says
    }
  }

  private buildRequest(resource: ResourceRecord, start: PlaybackStart): PlaybackRequest {
    const { playbackMode = 'vod', livePlaybackMode, language = 'en' } = start;
    const runtime = getAnalyticsRuntime();
    const request: PlaybackRequest = {
      content: { ...getContentAttributes(resource, language, livePlaybackMode), playbackMode },
      container: runtime?.groups.get('container') ?? {},
      playbackSource: start.playbackSource ?? PlaybackSourceEnum.CAROUSEL,
      mediaType: isLive(resource) ? 'live' : 'vod',
      userJourney: runtime?.groups.get('journey') ?? {},
    };
    // The hook receives the finished request, and what it returns is used in its place, not merged
    // with it.
    return runtime?.config.buildPlaybackRequest?.(start, request) ?? request;
  }
}
