import type { Playback } from './playback';

/** The browser draws subtitles itself; only a rule of the page can reach them. */
export class SubtitleStyle {
  private readonly rule = document.createElement('style');

  constructor(private readonly playback: Playback) {}

  setSize(pixels: number) {
    this.playback.video.dataset.subtitles = String(pixels);
    this.rule.textContent = `video[data-subtitles="${pixels}"]::cue { font-size: ${pixels}px }`;
    document.head.append(this.rule);
  }

  remove() {
    this.rule.remove();
  }
}
