import { SEEK_STEP_SECONDS } from '../../../types';
import type { NowPlayingInfo } from '../contract/handle';
import type { Film } from './film';
import { answerMediaKey } from './media-keys';

/** The film in the system's own display of what plays, with its keys. */
export class NowPlaying {
  private title = '';
  private artwork?: string;
  private stepMs = 0;

  constructor(private readonly film: Film) {}

  setInfo({ title = '' }: NowPlayingInfo) {
    this.title = title;
    this.show();
  }
  setArtwork(url: string) {
    this.artwork = url;
    this.show();
  }
  private show() {
    if (!navigator.mediaSession) return;
    const artwork = this.artwork ? [{ src: this.artwork }] : [];
    navigator.mediaSession.metadata = new MediaMetadata({ title: this.title, artwork });
  }

  offerKeys(stepSeconds: number = SEEK_STEP_SECONDS.key) {
    const { playback } = this.film;
    this.stepMs = stepSeconds * 1000;
    answerMediaKey('play', () => playback.play());
    answerMediaKey('pause', () => playback.pause());
    this.offerSeeking(true);
  }
  offerSeeking(offered: boolean) {
    if (!this.stepMs) return;
    const step = (by: number) => (offered ? () => this.film.seek(this.film.positionMs + by) : null);
    answerMediaKey('seekbackward', step(-this.stepMs));
    answerMediaKey('seekforward', step(this.stepMs));
  }

  stop() {
    if (this.title && navigator.mediaSession) navigator.mediaSession.metadata = null;
    if (!this.stepMs) return;
    for (const key of ['play', 'pause', 'seekbackward', 'seekforward'] as const) answerMediaKey(key, null);
  }
}
