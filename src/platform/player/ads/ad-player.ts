import type { NativePlayerConfig } from '../contract/configuration';
import type { PlayerAdListener } from '../contract/listener';
import { type Ad, type AdBreak, adAt, breakAt, endOf, filmTime, lastBreakBetween, streamTime } from './breaks';

type Policy = Pick<NativePlayerConfig, 'fastForwardRule' | 'repeatRule'>;
interface Moment {
  name: string;
  /** The part of the advertisement that was seen by then. */
  share: number;
}
const MOMENTS: readonly Moment[] = [
  { name: 'impression', share: 0 },
  { name: 'start', share: 0 },
  { name: 'firstQuartile', share: 0.25 },
  { name: 'midpoint', share: 0.5 },
  { name: 'thirdQuartile', share: 0.75 },
];

interface Host {
  video: HTMLVideoElement;
  tell(report: (listener: PlayerAdListener) => void): void;
  policy: Policy;
  /** The service counts what it sends, so that the player mustn't. */
  isCountedElsewhere: boolean;
  /** Players of iOS count in seconds and tell the time played, the others in milliseconds and tell the time left. */
  isSeconds: boolean;
}

const post = (urls: readonly string[] = []) => {
  for (const url of urls) fetch(url, { method: 'POST', keepalive: true }).catch(() => {});
};

/** The advertisements in a film: what plays, what may be jumped over, and who is told. */
export class AdPlayer {
  private adBreak?: AdBreak;
  private ad?: Ad;
  private told = 0;
  private readonly seen = new Set<AdBreak>();
  /** Where the viewer wanted to go when a break came first. */
  private target?: number;

  constructor(
    readonly breaks: readonly AdBreak[],
    private readonly host: Host,
  ) {
    const cuepoints = breaks.map(({ start }) => this.unit(filmTime(breaks, start)));
    if (cuepoints.length) host.tell((listener) => listener.onAdProvide?.({ cuepoints }));
    for (const event of ['timeupdate', 'ended']) host.video.addEventListener(event, this.follow);
  }

  stop() {
    for (const event of ['timeupdate', 'ended']) this.host.video.removeEventListener(event, this.follow);
  }

  /** Goes to a time of the film. A break on the way forward comes first; during one the viewer goes there afterwards. */
  seek(time: number) {
    const { video, policy } = this.host;
    const target = streamTime(this.breaks, time);
    if (this.adBreak) {
      this.target = target;
      return;
    }
    const missed =
      policy.fastForwardRule === 'TRICK_FW_PLAY_LAST' && lastBreakBetween(this.breaks, video.currentTime, target);
    const plays = missed && !this.isOver(missed);
    this.target = plays ? target : undefined;
    video.currentTime = plays ? missed.start : target;
  }

  click() {
    post(this.ad?.beacons.click);
  }

  private unit = (seconds: number) => (this.host.isSeconds ? seconds : Math.round(seconds * 1000));
  private isOver = (adBreak: AdBreak) => this.host.policy.repeatRule === 'REPEAT_ONCE' && this.seen.has(adBreak);

  private follow = () => {
    const { video } = this.host;
    if (video.seeking || (video.paused && !video.ended)) return;
    const time = video.currentTime;
    const adBreak = breakAt(this.breaks, time);
    const ad = adBreak && adAt(adBreak, time);
    if (this.ad && this.ad !== ad) this.endAd(this.ad);
    if (this.adBreak && this.adBreak !== adBreak) this.endBreak(this.adBreak);
    else if (adBreak && !this.adBreak) {
      if (this.isOver(adBreak)) video.currentTime = endOf(adBreak);
      else this.beginBreak(adBreak);
    }
    if (!this.adBreak || !ad) return;
    if (!this.ad) this.beginAd(ad);
    this.progress(ad, time);
  };

  private beginBreak(adBreak: AdBreak) {
    this.adBreak = adBreak;
    const record = { duration: this.unit(adBreak.duration), totalAds: adBreak.ads.length };
    this.host.tell((listener) => listener.onAdBreakStart?.(record));
  }

  private beginAd(ad: Ad) {
    this.ad = ad;
    this.told = 0;
    const record = {
      duration: this.unit(ad.duration),
      vastProperties: { videoClickThroughURL: ad.clickThroughURL },
    };
    this.host.tell((listener) => listener.onAdStart?.(record));
  }

  private progress(ad: Ad, time: number) {
    const played = time - ad.start;
    while (this.told < MOMENTS.length && played >= MOMENTS[this.told].share * ad.duration) {
      this.report(ad, MOMENTS[this.told++].name);
    }
    const progress = this.unit(this.host.isSeconds ? played : ad.duration - played);
    this.host.tell((listener) => listener.onAdProgress?.({ progress }));
  }

  private report(ad: Ad, event: string) {
    if (!this.host.isCountedElsewhere) post(ad.beacons[event]);
    this.host.tell((listener) => listener.onAdTrack?.({ event }));
  }

  private endAd(ad: Ad) {
    this.ad = undefined;
    this.report(ad, 'complete');
    const record = { duration: this.unit(ad.duration) };
    this.host.tell((listener) => listener.onAdEnd?.(record));
  }

  private endBreak(adBreak: AdBreak) {
    this.adBreak = undefined;
    this.seen.add(adBreak);
    this.host.tell((listener) => listener.onAdBreakEnd?.());
    if (this.target === undefined) return;
    this.host.video.currentTime = this.target;
    this.target = undefined;
  }
}
