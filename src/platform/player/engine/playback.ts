import { volume } from '../../volume';
import { PlayerErrorCodes } from '../contract/error-codes';
import type { ActivityState, PlaybackState } from '../contract/listener';
import type { PlatformError } from '../contract/platform-error';
import { errorOf, isHarmless, isMissing, isNetworkFailure, playbackError, wasInterrupted } from './errors';
import { handOnVideo, removeVideo, takeVideo } from './page-video';
import { Recovery } from './recovery';
import type { Reports } from './reports';
import { loadShaka, type Shaka, type ShakaPlayer } from './shaka';

/** The part of a stream in which viewers can move, in seconds on its own clock. It slides while a stream is live. */
interface Range {
  start: number;
  end: number;
}
export interface Source {
  url: string;
  /** Seconds on the stream's own clock; absent for its usual beginning, which is the live edge of a live one. */
  start?: number;
}
interface Film {
  /** Sets the engine up, and says what to load. */
  prepare(shaka: Shaka, player: ShakaPlayer): Promise<Source>;
  /** The first picture is there, nothing has been reported yet. */
  ready(player: ShakaPlayer): void;
  /** A seek has come to its end. */
  moved(): void;
  loadTimeoutMs?: number;
  repeats?: boolean;
  /** The state in which a film rests that has come to its end. */
  endState: PlaybackState;
}

/** So near to the end there's no other piece to wait for. */
const LAST_SECONDS = 0.5;
/** How long a quality is left out of which a piece is missing. */
const OTHER_QUALITY_SECONDS = 30;

/** One film in the page's video element, and the states that it goes through. */
export class Playback {
  video = takeVideo();
  player?: ShakaPlayer;
  state: PlaybackState = 'IDLE';
  /** The first picture was there: from now on the element knows times. */
  isReady = false;
  private buffering: ActivityState = 'INACTIVE';
  private seeking: ActivityState = 'INACTIVE';
  /** Somebody wants the film to run. */
  private wanted = false;
  private begun = false;
  over = false;
  private readonly listening = new AbortController();
  private released?: Promise<void>;
  private lastPlace = { range: { start: 0, end: 0 }, time: 0 };
  private timeout?: ReturnType<typeof setTimeout>;
  private readonly unfollowVolume = volume.subscribe((level) => {
    this.video.volume = level;
  });
  private readonly recovery = new Recovery({
    retry: () => this.player?.retryStreaming(),
    isEmpty: () => !this.isReady || this.buffering === 'ACTIVE',
    giveUp: (failure) => this.fail(errorOf(failure)),
  });

  constructor(
    private readonly film: Film,
    private readonly reports: Reports,
  ) {
    this.video.loop = film.repeats ?? false;
    void volume.get().then((level) => {
      this.video.volume = level;
    });
    this.followElement();
  }

  /** Where the film is, or was when it ended or failed. */
  get place(): { range: Range; time: number } {
    // After a damaged piece the engine fills the element anew, which then knows no place for a while.
    if (this.isReady && !this.over && this.player && this.video.readyState > HTMLMediaElement.HAVE_NOTHING) {
      this.lastPlace = { range: this.player.seekRange(), time: this.video.currentTime };
    }
    return this.lastPlace;
  }

  /** Begins to load when it's first called. */
  play() {
    this.wanted = true;
    // Before the first picture the engine jumps over a gap only in a film that starts by itself.
    this.video.autoplay = !this.isReady;
    if (this.state === 'IDLE' && !this.isReady) void this.load();
    else if (this.isReady) this.begin();
  }

  pause() {
    this.wanted = false;
    this.video.autoplay = false;
    if (!this.isReady) return;
    this.video.pause();
    this.to({ state: 'PAUSED' });
  }

  stop() {
    if (this.over) return;
    void this.place;
    this.over = true;
    this.listening.abort();
    clearTimeout(this.timeout);
    this.recovery.rest();
    this.unfollowVolume();
    this.video.pause();
  }

  /** It may be closed again. */
  release(): Promise<void> {
    this.released ??= this.letGo();
    return this.released;
  }

  private async letGo() {
    this.stop();
    const { player, video } = this;
    this.player = undefined;
    removeVideo(video);
    await player?.destroy();
    // Whoever still steers this film must not reach the next one.
    this.isReady = false;
    this.video = document.createElement('video');
    handOnVideo(video);
  }

  /** Hears of the element until the film is over. */
  on(event: string, act: () => void) {
    this.video.addEventListener(event, act, { signal: this.listening.signal });
  }

  private to(change: { state?: PlaybackState; buffering?: ActivityState; seeking?: ActivityState }) {
    const { state = this.state, buffering = this.buffering, seeking = this.seeking } = change;
    if (this.over || (state === this.state && buffering === this.buffering && seeking === this.seeking)) return;
    Object.assign(this, { state, buffering, seeking });
    this.reports.tell((listener) => listener.onStateChanged?.(state, buffering, seeking));
  }

  private async load() {
    this.to({ state: 'LOADING', buffering: 'ACTIVE' });
    try {
      const shaka = await loadShaka();
      if (this.over) return;
      this.player = new shaka.Player();
      this.followEngine(this.player);
      await this.player.attach(this.video);
      const { url, start } = await this.film.prepare(shaka, this.player);
      if (this.over) return;
      this.limitLoading();
      await this.player.load(url, start);
    } catch (failure) {
      if (!wasInterrupted(failure)) this.fail(errorOf(failure));
    }
  }

  /** The film's own time: over a slow connection the engine and the advertisements have taken some before it. */
  private limitLoading() {
    const { loadTimeoutMs } = this.film;
    if (!loadTimeoutMs) return;
    const late = playbackError(PlayerErrorCodes.MEDIA_SOURCE_TIMEOUT, "The film didn't load in time");
    this.timeout = setTimeout(() => this.fail(late), loadTimeoutMs);
  }

  /** The promise of the element's `play` may never settle, so nobody waits for it. */
  private begin() {
    this.video.play().catch(({ name }: DOMException) => {
      if (name !== 'NotAllowedError') return;
      this.wanted = false;
      this.to({ state: 'PAUSED' });
    });
  }

  /** Nothing moves any more; the reports go on. */
  fail(error: PlatformError) {
    if (this.over) return;
    this.stop();
    void this.player?.unload();
    this.reports.tell((listener) => listener.onError?.(error));
  }

  private followEngine(player: ShakaPlayer) {
    player.configure({
      mediaSource: {
        // The engine would wait for a browser's word that the length has changed, and browsers don't send one.
        durationReductionEmitsUpdateEnd: false,
        // Firefox closes the small window of an element that has no address itself.
        useSourceElements: false,
      },
      streaming: {
        ignoreTextStreamFailures: true, // missing subtitles are no reason to stop
        failureCallback: (_failure: unknown) => {}, // what to do is decided here alone
        // While nothing arrives the engine would try one quality after another, and stand still after the last.
        maxDisabledTime: 0,
      },
    });
    player.addEventListener('error', (event) => {
      const { detail } = event as unknown as { detail: unknown };
      if (isNetworkFailure(detail)) {
        player.configure('streaming.maxDisabledTime', isMissing(detail) ? OTHER_QUALITY_SECONDS : 0);
        this.recovery.failed(detail);
      } else if (!isHarmless(detail) && !wasInterrupted(detail)) this.fail(errorOf(detail));
    });
    player.addEventListener('segmentappended', () => this.recovery.succeeded());
    player.addEventListener('buffering', (event) => {
      const { buffering } = event as unknown as { buffering: boolean };
      if (this.isReady) this.to({ buffering: buffering ? 'ACTIVE' : 'INACTIVE' });
    });
  }

  private followElement() {
    const { video } = this;

    // Until then there's no duration, and a seek would be lost.
    this.on('canplay', () => {
      if (this.isReady || !this.player) return;
      this.isReady = true;
      this.video.autoplay = false;
      clearTimeout(this.timeout);
      this.film.ready(this.player);
      this.to({ state: 'LOADED', buffering: 'INACTIVE' });
      if (this.wanted) this.begin();
      else this.pause(); // it may have begun by itself a moment before it was called off
    });
    this.on('playing', () => {
      if (!this.begun) this.to({ state: 'LOADED' }); // whoever waits for the first start sees it, after a refused one too
      this.begun = true;
      this.to({ state: 'STARTED' });
    });
    // The browser pauses before it says that the film has ended; reported, that would call off the end.
    this.on('pause', () => {
      if (this.begun && !video.ended) this.to({ state: 'PAUSED' });
    });
    this.on('seeking', () => {
      if (this.isReady) this.to({ seeking: 'ACTIVE' });
    });
    this.on('seeked', () => {
      if (!this.isReady) return;
      this.to({ seeking: 'INACTIVE' });
      this.film.moved();
    });
    // Where sound and picture end apart, the engine may take the film for longer than its last pieces reach.
    this.on('waiting', () => {
      const timeline = this.player?.getManifest()?.presentationTimeline;
      const { end } = this.place.range;
      if (timeline?.isDynamic() === false && video.currentTime > end - LAST_SECONDS) timeline.setDuration(end);
    });
    this.on('ended', () => {
      this.begun = false;
      this.reports.tell((listener) => listener.onStreamEnd?.());
      this.to({ state: this.film.endState });
    });
  }
}
