import { randomUUID } from 'node:crypto';
import type { Library } from '../content/library';
import type { Services } from '../context';
import { BadRequest } from '../http/readRequest';
import type { Routes } from '../http/router';
import { dashFilm } from '../media/dash';
import { pieceReply } from '../media/pieces';
import type { AdSession } from '../state';
import { adBreaks, breaksOf, type ShownAd, stitched } from './breaks';

const MOMENTS: [event: string, share: number][] = [
  ['impression', 0],
  ['start', 0],
  ['firstQuartile', 0.25],
  ['midpoint', 0.5],
  ['thirdQuartile', 0.75],
  ['complete', 1],
];

const modeOf = (value: unknown) => (typeof value === 'object' && value ? (value as { mode?: unknown }).mode : value);

/** The advertiser's side: films with advertisements in them, and what viewers saw of those. */
export function adRoutes(services: Services, library: Library): Routes {
  const sessionOf = (id: string): AdSession => {
    const session = services.state.adSessions.get(id);
    if (!session) throw new BadRequest('No such session', 404);
    return session;
  };

  const report = ({ titleId }: AdSession, ad: string, event: string) => {
    services.state.adReports.push({ titleId, ad, event, time: new Date(services.now()).toISOString() });
  };

  return {
    'POST /session/:title': ({ params, body }) => {
      const seconds = Number(library.find(params.title)?.rt);
      const breaks = breaksOf(library, params.title, services.settings);
      if (breaks.length === 0) throw new BadRequest('This title has no advertisements', 404);
      const id = randomUUID();
      const reportedBy = modeOf(body.reportingMode) === 'server' ? 'server' : 'client';
      services.state.adSessions.set(id, { titleId: params.title, seconds, breaks, reportedBy });
      const base = `${services.url}/ads/${id}`;
      return { body: { manifestUrl: `${base}/film.mpd`, trackingUrl: `${base}/tracking` } };
    },

    'GET /:session/film.mpd': ({ params }) => {
      const { seconds, breaks } = sessionOf(params.session);
      const pieces = (ad: ShownAd) => (track: string, piece: string) =>
        `/ads/${params.session}/${ad.id}/${track}/${piece}`;
      return { headers: { 'Content-Type': 'application/dash+xml' }, body: dashFilm(stitched(seconds, breaks, pieces)) };
    },

    'GET /:session/tracking': ({ params }) => {
      const beacon = (ad: ShownAd, event: string) => `${services.url}/ads/${params.session}/beacon/${ad.id}/${event}`;
      const avails = adBreaks(sessionOf(params.session).breaks).map(({ start, seconds, ads }) => ({
        availId: `break-${start}`,
        startTimeInSeconds: start,
        durationInSeconds: seconds,
        adBreakTrackingEvents: [],
        nonLinearAdsList: [],
        ads: ads.map((ad) => ({
          adId: ad.id,
          adTitle: ad.name,
          startTimeInSeconds: ad.start,
          durationInSeconds: ad.seconds,
          skipOffset: null,
          trackingEvents: MOMENTS.map(([eventType, share]) => ({
            eventId: `${ad.id}-${eventType}`,
            eventType,
            startTimeInSeconds: ad.start + ad.seconds * share,
            durationInSeconds: 0,
            beaconUrls: [beacon(ad, eventType)],
          })),
          // Where the advertiser's link leads, and what is posted when a viewer follows it.
          clickThroughUrl: `${services.url}/web/${ad.id.replace(/-\d+$/, '')}`,
          clickBeaconUrls: [beacon(ad, 'click')],
        })),
      }));
      return { body: { avails } };
    },

    'POST /:session/beacon/:ad/:event': ({ params }) => {
      report(sessionOf(params.session), params.ad, params.event);
      return { status: 204 };
    },

    // An advertisement's pieces come from here, so that they can be counted.
    'GET /:session/:ad/:track/:piece': ({ params }) => {
      const session = sessionOf(params.session);
      const { adReports } = services.state;
      const isNew = !adReports.some(({ titleId, ad }) => titleId === session.titleId && ad === params.ad);
      if (session.reportedBy === 'server' && params.piece !== 'head' && isNew) report(session, params.ad, 'impression');
      return pieceReply('ads', params.track, params.piece);
    },
  };
}
