import { removeVideo } from '../engine/page-video';
import type { Playback } from '../engine/playback';

/** Until the film tells its own. */
const USUAL_RATIO = 16 / 9;

/** The views that ask for one film's picture. The newest has it, and gives it back when it goes. */
export class PictureHosts {
  private readonly hosts: HTMLElement[] = [];
  private isZoomed = false;

  constructor(private readonly playback: Playback) {
    Object.assign(this.video.style, { position: 'absolute', inset: '0', margin: 'auto' });
    playback.on('resize', this.fit);
    this.fit();
  }

  get video() {
    return this.playback.video;
  }

  showIn(host: HTMLElement) {
    this.hosts.push(host);
    host.style.containerType = 'size';
    // Some browsers close the small window of a film that moves, were it only within its view.
    if (this.video.parentNode !== host) host.append(this.video);
    return () => {
      this.hosts.splice(this.hosts.indexOf(host), 1);
      if (this.video.parentNode !== host) return;
      const before = this.hosts.at(-1);
      if (before) before.append(this.video);
      else removeVideo(this.video);
    };
  }

  /** Zoomed it fills the view, and what doesn't fit is cut off. */
  zoom(isZoomed: boolean) {
    this.isZoomed = isZoomed;
    this.fit();
  }

  /** The element is as large as the picture, so that subtitles lie on the picture and not below it. */
  private fit = () => {
    const { video, isZoomed } = this;
    const ratio = video.videoWidth / video.videoHeight || USUAL_RATIO;
    Object.assign(video.style, {
      width: isZoomed ? '100%' : `min(100cqw, 100cqh * ${ratio})`,
      height: isZoomed ? '100%' : `min(100cqh, 100cqw / ${ratio})`,
      objectFit: isZoomed ? 'cover' : 'contain',
    });
  };
}
