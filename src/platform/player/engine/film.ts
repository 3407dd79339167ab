import { device } from '../../device';
import { AdPlayer } from '../ads/ad-player';
import { filmTime, streamTime } from '../ads/breaks';
import { openAdSession } from '../ads/session';
import type { NativePlayerConfig } from '../contract/configuration';
import { errorOf } from './errors';
import { useLicence } from './licence';
import { refuseGarbage } from './pieces';
import { Playback, type Source } from './playback';
import type { Reports } from './reports';
import type { Shaka, ShakaPlayer } from './shaka';
import { limitQuality, preferLanguage, type QualityLimit, selectPreferred } from './tracks';

const ms = (seconds: number) => Math.max(0, Math.round(seconds * 1000));
const isIos = () => device.system === 'ios';

/** More than a live picture takes to get to its viewers. Nobody falls so far behind in less time. */
const LATE_MS = 20_000;
/** A picture that hasn't come by then has got lost on a busy device, and isn't asked for any more. */
const LOST_AFTER_MS = 3000;

/** What plays as its viewers see it: positions are those of the film alone, in the part in which they can move. */
export class Film {
  readonly playback: Playback;
  /** Absent for the usual beginning: the live edge of what is live. */
  startMs?: number;
  /** Where it was to begin when it began to load. */
  private loadedFromMs?: number;
  /** When the viewer went to the live edge, and to no other place since. */
  private joinedAt?: number;
  private ads?: AdPlayer;
  private quality: QualityLimit = { maxBitRate: 0 };

  constructor(
    private readonly config: NativePlayerConfig,
    private readonly reports: Reports,
  ) {
    this.playback = new Playback(
      {
        loadTimeoutMs: (config.loadMediaTimeout ?? 0) * 1000,
        repeats: config.repeatPlaybackOnStreamEnd,
        endState: isIos() ? 'IDLE' : 'LOADED',
        prepare: this.prepare,
        ready: this.ready,
        moved: () => this.reportProgress(),
      },
      reports,
    );
  }

  private prepare = async (shaka: Shaka, player: ShakaPlayer): Promise<Source> => {
    const { preferredAudioLanguage } = this.config;
    useLicence(shaka, player, this.config);
    refuseGarbage(shaka, player);
    player.addEventListener('manifestupdated', this.catchUp);
    if (preferredAudioLanguage) preferLanguage(player, preferredAudioLanguage.languageCode);
    const url = await this.withAds();
    this.loadedFromMs = this.startMs;
    const start = this.startMs === undefined ? undefined : this.startMs / 1000;
    return { url, start: start && streamTime(this.breaks, start) };
  };

  /** A film whose advertisements can't be had plays without them. */
  private async withAds(): Promise<string> {
    const { config, reports } = this;
    if (!config.isSSAIEnabled || !config.mediaTailorSessionURL) return config.mediaURL;
    try {
      const { url, breaks } = await openAdSession(config);
      if (this.playback.over) return url; // the next film has the element
      this.ads = new AdPlayer(breaks, {
        video: this.playback.video,
        tell: reports.tell,
        policy: config,
        isCountedElsewhere: config.mtSessionConfiguration?.reportingMode?.mode === 'server',
        isSeconds: isIos(),
      });
      return url;
    } catch (failure) {
      reports.tell((listener) => listener.onAdFail?.(errorOf(failure)));
      return config.mediaURL;
    }
  }

  /** The store keeps the first tracks that it hears of: so the viewer's choice comes first. */
  private ready = (player: ShakaPlayer) => {
    if (this.startMs !== this.loadedFromMs) this.goToStart();
    selectPreferred(player, this.config.preferredAudioLanguage, this.config.preferredSubtitleLanguage);
    limitQuality(player, this.quality);
    this.reports.tell((listener) => listener.onTrackAvailabilityChanged?.());
  };

  /** The viewer asked for another place while the film was loading. */
  private goToStart() {
    if (this.startMs === undefined) this.seekToLiveEdge();
    else this.seek(this.startMs);
  }

  reportProgress() {
    const { positionMs, durationMs } = this;
    this.reports.tell((listener) => listener.onProgressUpdate?.(positionMs, durationMs));
  }

  private get breaks() {
    return this.ads?.breaks ?? [];
  }
  private filmTime = (time: number) => filmTime(this.breaks, time);

  get positionMs() {
    const { range, time } = this.playback.place;
    return Math.min(ms(this.filmTime(time) - this.filmTime(range.start)), this.durationMs);
  }
  get durationMs() {
    const { start, end } = this.playback.place.range;
    return ms(this.filmTime(end) - this.filmTime(start));
  }
  get fromLiveEdgeMs() {
    const { range, time } = this.playback.place;
    return ms(range.end - time);
  }

  seek(positionMs: number) {
    this.joinedAt = undefined;
    if (!this.playback.isReady) {
      this.startMs = positionMs;
      return;
    }
    const { start, end } = this.playback.place.range;
    if (this.ads) this.ads.seek(positionMs / 1000);
    else this.playback.video.currentTime = Math.min(start + Math.max(positionMs, 0) / 1000, end);
  }
  seekToLiveEdge() {
    this.joinedAt = Date.now();
    if (this.playback.isReady) this.playback.player?.goToLive();
    else this.startMs = undefined;
  }
  /** A page that was asleep knows the live edge as it was then, until it has read the manifest anew. */
  private catchUp = () => {
    const sinceJoined = Date.now() - (this.joinedAt ?? Number.NEGATIVE_INFINITY);
    if (sinceJoined >= LATE_MS) return;
    const { player, video } = this.playback;
    const isLost = sinceJoined > LOST_AFTER_MS && video.seeking && video.buffered.length === 0;
    if (isLost || this.fromLiveEdgeMs > LATE_MS) player?.goToLive();
  };
  limitQuality(quality: QualityLimit) {
    this.quality = quality;
    if (this.playback.player) limitQuality(this.playback.player, quality);
  }
  clickAd() {
    this.ads?.click();
  }

  stop() {
    this.ads?.stop();
    this.playback.stop();
  }
}
