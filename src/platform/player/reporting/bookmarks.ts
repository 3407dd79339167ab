import type { BookmarkConfig } from '../contract/configuration';
import type { NextEpisodeDetails } from '../contract/handle';
import type { PlaybackState, PlayerListener } from '../contract/listener';
import { playerSession } from '../service/session';

interface Place {
  readonly positionMs: number;
  readonly durationMs: number;
}

const isSeen = ({ positionMs, durationMs }: Place, config: BookmarkConfig) => {
  const percent = Number(config.bookmarkDeleteThreshold);
  const threshold = config.thresholdPlaybackPositionMs ?? (percent > 0 ? (durationMs * percent) / 100 : durationMs);
  return positionMs >= threshold;
};

/** How far a film has to come before its place counts more than one that nobody could read. */
const FIRST_MINUTES_MS = 5 * 60_000;

/** Keeps the viewer's place on the service: at intervals, and whenever the viewer might leave. */
export class Bookmarks {
  readonly listener: PlayerListener = {
    onProgressUpdate: () => {
      this.begun = true;
      const { bookmarkSyncIntervalMs } = this.config;
      if (bookmarkSyncIntervalMs > 0 && Date.now() - this.writtenAt >= bookmarkSyncIntervalMs) this.write();
    },
    onStateChanged: (state, _, seeking) => {
      const paused = state === 'PAUSED' && this.state !== 'PAUSED';
      const moved = seeking === 'INACTIVE' && this.seeking === 'ACTIVE';
      Object.assign(this, { state, seeking });
      if (paused || moved) this.write();
    },
    onStreamEnd: () => this.write(),
  };
  next?: NextEpisodeDetails;
  private state: PlaybackState = 'IDLE';
  private seeking = 'INACTIVE';
  /** Before the first picture moves the position means nothing, and would erase the viewer's place. */
  private begun = false;
  private writtenAt = Date.now();
  private last = '';

  constructor(
    private readonly config: BookmarkConfig,
    private readonly place: Place,
  ) {
    addEventListener('pagehide', this.write);
  }

  stop() {
    removeEventListener('pagehide', this.write);
    this.write();
    this.begun = false;
  }

  private write = () => {
    if (!this.begun) return;
    const { episodeId, bookmarkAssetID, mode, isPlaceUnknown } = this.config;
    this.writtenAt = Date.now();
    // A place without an offset is that of a film that was seen to its end.
    const seen = isSeen(this.place, this.config);
    if (isPlaceUnknown && !seen && this.place.positionMs < FIRST_MINUTES_MS) return;
    const places = [{ itemId: episodeId ?? bookmarkAssetID, offset: seen ? undefined : this.place.positionMs }];
    if (seen && mode === 'EPISODE' && this.next) places.push({ itemId: this.next.episodeId, offset: 0 });
    const text = JSON.stringify(places);
    if (text === this.last) return;
    this.last = text;
    const service = this.config.bookmarkServiceEndpoint ?? playerSession.bookmarkURL;
    for (const kept of places) {
      playerSession.request('PUT', `${service}/user/bookmark/create`, kept).catch(() => {
        this.last = ''; // the next occasion tries again
      });
    }
  };
}
