/*
 * Joins the parts that play one film behind the handle the application holds. The constructor
 * builds the film first, since the other parts work on it or its playback, and then starts what
 * runs beside it. Commands go to the film or its playback, and news comes back through the shared
 * reports, where the application's listeners sit beside the player's own. What must end with the
 * film leaves a function in endings, which stop() runs; dispose() stops first and then gives up
 * the playback.
 */
import { device } from '../device';
import type { NativePlayerConfig, PlayerPreference } from './contract/configuration';
import type { NativePlayer, NextEpisodeDetails, NowPlayingInfo, SubtitleTextStyle } from './contract/handle';
import type { PlayerListener } from './contract/listener';
import type { TrackKind, TrackVariant } from './contract/tracks';
import { followAirplay } from './engine/airplay';
import { Film } from './engine/film';
import { pauseWhenHidden } from './engine/hidden-page';
import { NowPlaying } from './engine/now-playing';
import { Reports } from './engine/reports';
import { SubtitleStyle } from './engine/subtitle-style';
import { Thumbnails } from './engine/thumbnails';
import { availableTracks, selectedTrack, selectTrack } from './engine/tracks';
import { dropPlayer, keepPlayer } from './players';
import { sendBeats } from './reporting/beats';
import { Bookmarks } from './reporting/bookmarks';
import { followStatistics } from './reporting/statistics';
import { PictureHosts } from './views/picture-hosts';

const PROGRESS_MS = 1000;

/** The application gives start positions as its system's players take them: in seconds on iOS. */
const startMs = (position: number | undefined) =>
  position === undefined || device.system !== 'ios' ? position : position * 1000;

/**
 * Counts up for as long as the page lives, so no two handles share a number; the first gets 1.
 */
let made = 0;

/** The handle of one film in the page. */
export class BrowserPlayer implements NativePlayer {
  private readonly id = ++made;
  private readonly reports = new Reports();
  private readonly film: Film;
  private readonly bookmarks?: Bookmarks;
  private readonly thumbnails: Thumbnails;
  private readonly subtitleStyle: SubtitleStyle;
  private readonly nowPlaying: NowPlaying;
  readonly picture: PictureHosts;
  /** Everything that goes on beside the film. */
  private readonly endings: (() => void)[] = [];

  constructor(readonly config: NativePlayerConfig) {
    const film = new Film(config, this.reports);
    const { playback } = film;
    this.film = film;
    // A start of 90 becomes 90000 on iOS and stays 90 elsewhere; undefined passes through and
    // isn't turned into 0.
    film.startMs = startMs(config.playbackProperties?.initialStartTimeMillis);
    this.picture = new PictureHosts(playback);
    this.thumbnails = new Thumbnails(config.keyframe);
    this.subtitleStyle = new SubtitleStyle(playback);
    this.nowPlaying = new NowPlaying(film);
    this.endings.push(() => this.nowPlaying.stop());
    playback.video.disablePictureInPicture = !config.shouldSupportPIP;
    followAirplay(playback, this.reports);

    // Ticks on through pauses, but reports only while the film runs, so a paused film sends no
    // progress from here.
    const clock = setInterval(() => {
      if (playback.state === 'STARTED') film.reportProgress();
    }, PROGRESS_MS);
    this.endings.push(() => clearInterval(clock));
    if (!device.isTV) this.endings.push(pauseWhenHidden(playback));
    if (config.bookmarkConfig) {
      this.bookmarks = new Bookmarks(config.bookmarkConfig, film);
      this.reports.add(this.bookmarks.listener);
    }
    this.beat();
    // The player is handed over as a function, so it's looked up when needed and not fixed at what
    // it is during construction.
    this.reports.add(followStatistics(() => playback.player, this.reports));
    // Comes last, so a handle whose construction throws is never kept.
    keepPlayer(this);
  }

  /** Until the film is closed or fails. */
  private beat() {
    const { film, reports } = this;
    const stop = sendBeats(this.config, {
      positionMs: () => (film.playback.isReady ? film.positionMs : undefined),
      hear: (name, pgmId) => reports.tell((listener) => listener.onEventReceived?.(name, undefined, { pgmId })),
      end: (error) => film.playback.fail(error),
    });
    // Both an error and the end of the film lead to stop, so it may be called twice and must bear
    // that.
    this.endings.push(stop);
    reports.add({ onError: stop });
  }

  getNativeID = () => this.id;

  play = async () => this.film.playback.play();
  playInline = async () => this.film.playback.play();
  pause = async () => this.film.playback.pause();
  /**
   * Splicing empties the list before the functions run, so a second call, as when dispose()
   * follows stop(), doesn't run them again. The reports close first, ahead of everything that
   * shutting down sets off.
   */
  stop = async () => {
    this.reports.close();
    this.bookmarks?.stop();
    for (const end of this.endings.splice(0)) end();
    this.film.stop();
    await this.film.playback.player?.unload();
  };
  dispose = async () => {
    await this.stop();
    dropPlayer(this);
    this.subtitleStyle.remove();
    await this.film.playback.release();
  };
  seek = async (positionMs: number) => this.film.seek(positionMs);
  seekToLiveEdge = async () => this.film.seekToLiveEdge();

  muteAudio = async (muted: boolean) => {
    this.film.playback.video.muted = muted;
  };
  /**
   * An absent start position replaces an earlier one too. A missing bit rate becomes 0, which is
   * no limit. A skip interval of "10" gives 10; one that is absent, zero or not a number gives
   * undefined.
   */
  setPlayerPreference = async (preference: PlayerPreference) => {
    this.film.startMs = startMs(preference.initialPlaybackTime);
    this.film.limitQuality({ maxBitRate: preference.preferredPeakBitRate ?? 0 });
    if (preference.assignRemoteActions) this.nowPlaying.offerKeys(Number(preference.skipInterval) || undefined);
  };

  addListener = (listener: PlayerListener) => this.reports.add(listener);
  removeListener = (listener: PlayerListener) => this.reports.remove(listener);

  /**
   * Read afresh on each use, and undefined while there's no player; the track methods then answer
   * with an empty list or undefined, or do nothing.
   */
  private get engine() {
    return this.film.playback.player;
  }
  getAvailableTrackVariants = async (kind: TrackKind) => (this.engine ? availableTracks(this.engine, kind) : []);
  getSelectedTrack = async (kind: TrackKind) => this.engine && selectedTrack(this.engine, kind);
  setPreferredTrackVariant = async (kind: TrackKind, track?: TrackVariant | null) => {
    if (!this.engine) return;
    selectTrack(this.engine, kind, track);
    this.reports.tell((listener) => listener.onTrackVariantChanged?.());
  };
  /**
   * Equal bounds ask for one fixed quality: 3000000 and 3000000 sets isFixed, while 3000000 and 0
   * only caps the rate. The lower bound has no other effect.
   */
  setQualitySelection = async (maxBitRate: number, minBitRate: number) =>
    this.film.limitQuality({ maxBitRate, isFixed: minBitRate === maxBitRate });
  setSubtitleTextStyle = async ({ subtitleFontSize }: SubtitleTextStyle) => {
    if (subtitleFontSize) this.subtitleStyle.setSize(subtitleFontSize);
  };

  getCurrentTimeInWindowMs = async () => this.film.positionMs;
  getCurrentWindowDurationMs = async () => this.film.durationMs;
  getCurrentOffsetFromLiveEdgeMs = async () => this.film.fromLiveEdgeMs;
  getCurrentEpochTimeMs = async () => this.engine?.getPlayheadTimeAsDate()?.getTime() ?? Number.NaN;
  getLowerBound = async () => 0;
  /**
   * In seconds, unlike the duration it's made from: 5400000 ms gives 5400.
   */
  getUpperBound = async () => this.film.durationMs / 1000;
  getThumbnailPreview = (positionMs: number) => this.thumbnails.at(positionMs);

  setNowPlayingInfo = async (info: NowPlayingInfo) => this.nowPlaying.setInfo(info);
  setNowPlayingArtworkImage = async (url: string) => this.nowPlaying.setArtwork(url);
  setNextEpisodeDetails = async (details: NextEpisodeDetails) => {
    // Without a bookmark configuration there's nothing to hold the details, and they are dropped.
    if (this.bookmarks) this.bookmarks.next = details;
  };
  /** Holds for the system's keys alone: the application seeks in films that it made linear. */
  setRequiresLinearPlayback = async (required: boolean) => this.nowPlaying.offerSeeking(!required);
  onVideoViewTouch = () => {};
  sendAdClick = async () => this.film.clickAd();
}
