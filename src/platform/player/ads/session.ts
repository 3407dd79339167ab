import type { NativePlayerConfig } from '../contract/configuration';
import { send } from '../service/requests';
import type { Ad, AdBreak } from './breaks';

interface Tracked {
  startTimeInSeconds?: unknown;
  durationInSeconds?: unknown;
}
interface TrackedAd extends Tracked {
  adId?: unknown;
  trackingEvents?: { eventType?: unknown; beaconUrls?: string[] }[];
  clickThroughUrl?: string;
  clickBeaconUrls?: string[];
}
interface TrackedBreak extends Tracked {
  ads?: TrackedAd[];
}

const seconds = (value: unknown) => Number(value) || 0;
const span = ({ startTimeInSeconds, durationInSeconds }: Tracked) => ({
  start: seconds(startTimeInSeconds),
  duration: seconds(durationInSeconds),
});

const adOf = (ad: TrackedAd, service: string): Ad => {
  // Short addresses are the service's; left alone they'd go to the page's own server.
  const absolute = (urls: string[] = []) => urls.map((url) => new URL(url, service).href);
  const events = (ad.trackingEvents ?? []).map(({ eventType, beaconUrls }) => [
    String(eventType),
    absolute(beaconUrls),
  ]);
  return {
    id: String(ad.adId),
    ...span(ad),
    clickThroughURL: ad.clickThroughUrl,
    beacons: { ...Object.fromEntries(events), click: absolute(ad.clickBeaconUrls) },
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
  const { avails = [] } = (await send(trackingURL, {})) as { avails?: TrackedBreak[] };
  const breaks = avails
    .map((avail) => ({ ...span(avail), ads: (avail.ads ?? []).map((ad) => adOf(ad, trackingURL)) }))
    .sort((one, other) => one.start - other.start);
  return { url: address(session.manifestUrl), breaks };
}
