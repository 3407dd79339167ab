/*
 * Opens an advertising session for a stream and turns the service's loosely typed reply into
 * breaks in order of time. openAdSession first posts the viewer's parameters, then asks the
 * tracking address named in the answer for the breaks. The small readers drop list entries of the
 * wrong shape and read bad times as 0, so one broken advertisement doesn't cost the others.
 */
import type { NativePlayerConfig } from '../contract/configuration';
import { send } from '../service/requests';
import type { Ad, AdBreak } from './breaks';

interface Tracked {
  startTimeInSeconds?: unknown;
  durationInSeconds?: unknown;
}
interface TrackedAd extends Tracked {
  adId?: unknown;
  trackingEvents?: unknown;
  clickThroughUrl?: string;
  clickBeaconUrls?: unknown;
}
interface TrackedBreak extends Tracked {
  ads?: unknown;
}

/**
 * A missing value and "soon" both become NaN and so 0, while "12.5" becomes 12.5.
 */
const seconds = (value: unknown) => Number(value) || 0;
const span = ({ startTimeInSeconds, durationInSeconds }: Tracked) => ({
  start: seconds(startTimeInSeconds),
  duration: seconds(durationInSeconds),
});

// Each advertiser writes a part of the reply: what one of them has broken is left out, and the rest counts.
const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const records = <Item extends object>(value: unknown) =>
  list(value).filter((item): item is Item => typeof item === 'object' && item !== null);

/** Short addresses are the service's; left alone they'd go to the page's own server. */
const addresses = (urls: unknown, service: string): string[] =>
  list(urls).flatMap((url) => {
    // The constructor throws on an address it can't parse; the empty list makes flatMap leave out
    // that one alone.
    try {
      return typeof url === 'string' ? new URL(url, service).href : [];
    } catch {
      return [];
    }
  });

const adOf = (ad: TrackedAd, service: string): Ad => {
  const events = records<{ eventType?: unknown; beaconUrls?: unknown }>(ad.trackingEvents);
  // click comes after the spread, so the click addresses win over an event that calls itself
  // "click".
  return {
    id: String(ad.adId),
    ...span(ad),
    clickThroughURL: ad.clickThroughUrl,
    beacons: {
      ...Object.fromEntries(events.map((event) => [String(event.eventType), addresses(event.beaconUrls, service)])),
      click: addresses(ad.clickBeaconUrls, service),
    },
  };
};

/** The film with advertisements for this viewer, and where they lie in it. */
export async function openAdSession(config: NativePlayerConfig): Promise<{ url: string; breaks: AdBreak[] }> {
  const { mediaTailorSessionURL = '', adTagParameters, mtSessionConfiguration } = config;
  const session = await send(mediaTailorSessionURL, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ ...mtSessionConfiguration, adsParams: adTagParameters }),
  });
  const address = (url: unknown) => new URL(String(url), mediaTailorSessionURL).href;
  const trackingURL = address(session.trackingUrl);
  const { avails } = await send(trackingURL, {});
  // The order matters to streamTime: with breaks at 0 for 30 and at 100 for 20, film time 80
  // becomes 110, then 130. Taken the other way round, it would stop at 110.
  const breaks = records<TrackedBreak>(avails)
    .map((avail) => ({ ...span(avail), ads: records<TrackedAd>(avail.ads).map((ad) => adOf(ad, trackingURL)) }))
    .sort((one, other) => one.start - other.start);
  return { url: address(session.manifestUrl), breaks };
}
