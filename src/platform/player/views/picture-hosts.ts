/** The views that ask for one film's picture. The newest has it, and gives it back when it goes. */
export class PictureHosts {
  private readonly hosts: HTMLElement[] = [];

  constructor(readonly video: HTMLVideoElement) {}

  showIn(host: HTMLElement) {
    this.hosts.push(host);
    host.append(this.video);
    return () => {
      this.hosts.splice(this.hosts.indexOf(host), 1);
      if (this.video.parentNode === host) this.hosts.at(-1)?.append(this.video);
    };
  }

  /** Zoomed it fills the view, and what doesn't fit is cut off. */
  zoom(zoomed: boolean) {
    this.video.style.objectFit = zoomed ? 'cover' : 'contain';
  }
}
