import { device } from '../device';
import type { NativePlayerConfig, PlayerPreference } from './contract/configuration';
import type { NativePlayer, NextEpisodeDetails, NowPlayingInfo, SubtitleTextStyle } from './contract/handle';
import type { PlayerListener } from './contract/listener';
import type { TrackKind, TrackVariant } from './contract/tracks';
import { pauseWhenHidden } from './engine/hidden-page';
import { useLicence } from './engine/licence';
import { fromEndMs, lengthMs, positionMs, timeAt } from './engine/live-window';
import { Playback } from './engine/playback';
import { Reports } from './engine/reports';
import type { ShakaPlayer } from './engine/shaka';
import { SubtitleStyle } from './engine/subtitle-style';
import { Thumbnails } from './engine/thumbnails';
import { availableTracks, limitQuality, selectedTrack, selectPreferred, selectTrack } from './engine/tracks';
import { dropPlayer, keepPlayer } from './players';
import { sendBeats } from './reporting/beats';
import { Bookmarks } from './reporting/bookmarks';

const PROGRESS_MS = 1000;

/** The application gives start positions as its system's players take them: in seconds on iOS. */
const startMs = (position: number | undefined) =>
  position === undefined || device.system !== 'ios' ? position : position * 1000;

let made = 0;

export class BrowserPlayer implements NativePlayer {
  private readonly id = ++made;
  private readonly reports = new Reports();
  private readonly playback: Playback;
  private readonly hosts: HTMLElement[] = [];
  private readonly bookmarks?: Bookmarks;
  private stopBeats?: () => void;
  private readonly unfollowPage: () => void;
  private readonly thumbnails: Thumbnails;
  private readonly subtitleStyle: SubtitleStyle;
  private startMs?: number;
  private maxBitRate = 0;
  private readonly clock = setInterval(() => {
    if (this.playback.state === 'STARTED') this.reportProgress();
  }, PROGRESS_MS);

  constructor(private readonly config: NativePlayerConfig) {
    this.startMs = startMs(config.playbackProperties?.initialStartTimeMillis);
    this.playback = new Playback(
      {
        loadTimeoutMs: (config.loadMediaTimeout ?? 0) * 1000,
        repeats: config.repeatPlaybackOnStreamEnd,
        endState: device.system === 'ios' ? 'IDLE' : 'LOADED',
        prepare: async (shaka, player) => {
          useLicence(shaka, player, config);
          limitQuality(player, this.maxBitRate);
          return { url: config.mediaURL, start: this.startMs === undefined ? undefined : this.startMs / 1000 };
        },
        ready: this.ready,
        moved: () => this.reportProgress(),
      },
      this.reports,
    );
    this.thumbnails = new Thumbnails(config.keyframe);
    this.subtitleStyle = new SubtitleStyle(this.playback.video);
    if (config.bookmarkConfig) {
      this.bookmarks = new Bookmarks(config.bookmarkConfig, () => ({
        position: this.position,
        duration: this.duration,
      }));
      this.reports.add(this.bookmarks.listener);
    }
    this.reports.add({ onError: () => this.endBeats() });
    this.unfollowPage = device.isTV
      ? () => {}
      : pauseWhenHidden(this.playback.video, () => {
          if (this.playback.state === 'STARTED') this.playback.pause();
        });
    keepPlayer(this);
  }

  /** The store keeps the first tracks that it hears of: so the viewer's choice comes first. */
  private ready = (player: ShakaPlayer) => {
    selectPreferred(player, this.config.preferredAudioLanguage, this.config.preferredSubtitleLanguage);
    this.reports.tell((listener) => listener.onTrackAvailabilityChanged?.());
    this.stopBeats = sendBeats(this.config, {
      positionMs: () => this.position,
      hear: (name, pgmId) => this.reports.tell((listener) => listener.onEventReceived?.(name, undefined, { pgmId })),
      end: (error) => this.playback.fail(error),
    });
  };

  private endBeats() {
    this.stopBeats?.();
    this.stopBeats = undefined;
  }

  private reportProgress = () => {
    const { position, duration } = this;
    this.reports.tell((listener) => listener.onProgressUpdate?.(position, duration));
  };

  private get position() {
    const { range, time } = this.playback.place;
    return positionMs(range, time);
  }
  private get duration() {
    return lengthMs(this.playback.place.range);
  }

  /** Shows the picture in a view of the page. The newest view has it; the answer gives it back to the one before. */
  showIn(host: HTMLElement) {
    const { video } = this.playback;
    this.hosts.push(host);
    host.append(video);
    return () => {
      this.hosts.splice(this.hosts.indexOf(host), 1);
      if (video.parentNode === host) this.hosts.at(-1)?.append(video);
    };
  }

  /** Fills the view, and cuts off what doesn't fit. */
  zoom(zoomed: boolean) {
    this.playback.video.style.objectFit = zoomed ? 'cover' : 'contain';
  }

  getNativeID = () => this.id;

  play = async () => this.playback.play();
  playInline = async () => this.playback.play();
  pause = async () => this.playback.pause();
  stop = async () => {
    clearInterval(this.clock);
    this.reports.close();
    this.unfollowPage();
    this.bookmarks?.stop();
    this.endBeats();
    this.playback.stop();
    await this.playback.player?.unload();
  };
  dispose = async () => {
    await this.stop();
    dropPlayer(this);
    this.subtitleStyle.remove();
    await this.playback.release();
  };
  seek = async (position: number) => {
    if (this.playback.isReady) this.playback.video.currentTime = timeAt(this.playback.place.range, position);
    else this.startMs = position;
  };
  seekToLiveEdge = async () => {
    if (this.playback.isReady) this.playback.player?.goToLive();
    else this.startMs = undefined;
  };

  muteAudio = async (muted: boolean) => {
    this.playback.video.muted = muted;
  };
  setPlayerPreference = async ({ initialPlaybackTime, preferredPeakBitRate }: PlayerPreference) => {
    this.startMs = startMs(initialPlaybackTime);
    this.maxBitRate = preferredPeakBitRate ?? 0;
  };

  addListener = (listener: PlayerListener) => this.reports.add(listener);
  removeListener = (listener: PlayerListener) => this.reports.remove(listener);

  getAvailableTrackVariants = async (kind: TrackKind) =>
    this.playback.player ? availableTracks(this.playback.player, kind) : [];
  getSelectedTrack = async (kind: TrackKind) => this.playback.player && selectedTrack(this.playback.player, kind);
  setPreferredTrackVariant = async (kind: TrackKind, track?: TrackVariant | null) => {
    if (!this.playback.player) return;
    selectTrack(this.playback.player, kind, track);
    this.reports.tell((listener) => listener.onTrackVariantChanged?.());
  };
  setQualitySelection = async (maxBitRate: number) => {
    this.maxBitRate = maxBitRate;
    if (this.playback.player) limitQuality(this.playback.player, maxBitRate);
  };
  setSubtitleTextStyle = async ({ subtitleFontSize }: SubtitleTextStyle) => {
    if (subtitleFontSize) this.subtitleStyle.setSize(subtitleFontSize);
  };

  getCurrentTimeInWindowMs = async () => this.position;
  getCurrentWindowDurationMs = async () => this.duration;
  getCurrentOffsetFromLiveEdgeMs = async () => {
    const { range, time } = this.playback.place;
    return fromEndMs(range, time);
  };
  getCurrentEpochTimeMs = async () => this.playback.player?.getPlayheadTimeAsDate()?.getTime() ?? Number.NaN;
  getLowerBound = async () => 0;
  getUpperBound = async () => this.duration / 1000;
  getThumbnailPreview = (positionMs: number) => this.thumbnails.at(positionMs);

  setNowPlayingInfo = async (_info: NowPlayingInfo) => {};
  setNowPlayingArtworkImage = async (_url: string) => {};
  setNextEpisodeDetails = async (details: NextEpisodeDetails) => {
    if (this.bookmarks) this.bookmarks.next = details;
  };
  setRequiresLinearPlayback = async () => {};
  onVideoViewTouch = () => {};
  sendAdClick = async () => {};
}
