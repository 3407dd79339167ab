import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { NativePlayerConfig } from '../contract/configuration';
import type { PlayerAdListener } from '../contract/listener';
import { AdPlayer } from './ad-player';
import { type AdBreak, filmTime, streamTime } from './breaks';
import { openAdSession } from './session';

const ad = (id: string, start: number, duration: number) => ({
  id,
  start,
  duration,
  beacons: {
    start: [`http://ads/${id}/start`],
    complete: [`http://ads/${id}/complete`],
    click: [`http://ads/${id}/click`],
  },
});
// A film of a minute, with a break at 20 and one at 40 seconds.
const BREAKS: AdBreak[] = [
  { start: 20, duration: 20, ads: [ad('a', 20, 8), ad('b', 28, 12)] },
  { start: 60, duration: 10, ads: [ad('c', 60, 10)] },
];

it('counts the time of the film without its breaks', () => {
  const times = [0, 20, 30, 40, 50, 60, 65, 70, 90];
  expect(times.map((time) => filmTime(BREAKS, time))).toEqual([0, 20, 20, 20, 30, 40, 40, 40, 60]);
  expect([0, 19, 20, 21, 40, 41, 60].map((time) => streamTime(BREAKS, time))).toEqual([0, 19, 20, 41, 60, 71, 90]);
});

it('leaves out what one advertiser has broken', async () => {
  const tracking = {
    avails: [
      null,
      {
        startTimeInSeconds: 20,
        durationInSeconds: 10,
        ads: [
          null,
          {
            adId: 'a',
            startTimeInSeconds: 20,
            durationInSeconds: 10,
            trackingEvents: [
              null,
              { eventType: 'start', beaconUrls: ['https://[TRACKER]/pixel', null, '/start'] },
              { eventType: 'complete', beaconUrls: 'https://ads/complete' },
            ],
            clickBeaconUrls: null,
          },
        ],
      },
    ],
  };
  const session = { manifestUrl: '/film', trackingUrl: '/tracking' };
  vi.stubGlobal('fetch', async (url: string) => Response.json(url.endsWith('/tracking') ? tracking : session));
  expect(await openAdSession({ mediaTailorSessionURL: 'https://ads/session' } as NativePlayerConfig)).toEqual({
    url: 'https://ads/film',
    breaks: [
      {
        start: 20,
        duration: 10,
        ads: [{ id: 'a', start: 20, duration: 10, beacons: { start: ['https://ads/start'], complete: [], click: [] } }],
      },
    ],
  });
});

describe('advertisements in a film', () => {
  const requests = vi.fn(async (_url: string) => new Response());
  let video: HTMLVideoElement;
  let heard: unknown[][];
  let isSeconds = false;
  let isCountedElsewhere = false;

  const listener = new Proxy({} as PlayerAdListener, {
    get: (_, name) => (value: unknown) => heard.push(value === undefined ? [name] : [name, value]),
  });
  const play = () =>
    new AdPlayer(BREAKS, {
      video,
      tell: (report) => report(listener),
      policy: { fastForwardRule: 'TRICK_FW_PLAY_LAST', repeatRule: 'REPEAT_ONCE' },
      isCountedElsewhere,
      isSeconds,
    });
  /** The picture moves on to a time, by itself or where it was sent. */
  const at = (time = video.currentTime) => {
    video.currentTime = time;
    video.dispatchEvent(new Event('timeupdate'));
  };
  const names = () => heard.splice(0).map(([name]) => name);
  const told = () => requests.mock.calls.splice(0).map(([url]) => url.slice('http://ads/'.length));

  beforeEach(() => {
    vi.stubGlobal('fetch', requests);
    requests.mockClear();
    isSeconds = false;
    isCountedElsewhere = false;
    heard = [];
    const state = { currentTime: 0, paused: false, ended: false, seeking: false };
    video = Object.assign(new EventTarget(), state) as unknown as HTMLVideoElement;
  });

  it('reports a break from its beginning to its end, and who was told', () => {
    play();
    expect(heard.splice(0)).toEqual([['onAdProvide', { cuepoints: [20_000, 40_000] }]]);
    at(19);
    at(20.1);
    expect(heard.splice(0)).toEqual([
      ['onAdBreakStart', { duration: 20_000, totalAds: 2 }],
      ['onAdStart', { duration: 8000, vastProperties: { videoClickThroughURL: undefined } }],
      ['onAdTrack', { event: 'impression' }],
      ['onAdTrack', { event: 'start' }],
      ['onAdProgress', { progress: 7900 }],
    ]);
    for (const time of [24.5, 28.2, 40]) at(time);
    expect(names().filter((name) => name !== 'onAdTrack')).toEqual([
      'onAdProgress',
      'onAdEnd',
      'onAdStart',
      'onAdProgress',
      'onAdEnd',
      'onAdBreakEnd',
    ]);
    expect(told()).toEqual(['a/start', 'a/complete', 'b/start', 'b/complete']);
  });

  it('counts in seconds on iOS, and tells the time that was played', () => {
    isSeconds = true;
    play();
    at(22);
    expect(heard).toEqual(
      expect.arrayContaining([
        ['onAdProvide', { cuepoints: [20, 40] }],
        ['onAdBreakStart', { duration: 20, totalAds: 2 }],
        ['onAdProgress', { progress: 2 }],
      ]),
    );
  });

  it('plays the last break that was jumped over, once, and then goes where the viewer wanted', () => {
    const ads = play();
    at(5);
    ads.seek(50);
    expect(video.currentTime).toBe(60);
    at();
    ads.seek(45); // the viewer thinks again meanwhile
    expect(video.currentTime).toBe(60);
    at(70.1);
    expect(video.currentTime).toBe(75);

    names();
    ads.seek(10);
    expect(video.currentTime).toBe(10);
    ads.seek(50);
    expect(video.currentTime).toBe(80);
    at(59.9);
    at(60);
    expect(video.currentTime).toBe(70);
    expect(names()).toEqual([]);
  });

  it('reports no more than presses where the service counts by itself', () => {
    isCountedElsewhere = true;
    const ads = play();
    at(21);
    ads.click();
    expect(told()).toEqual(['a/click']);
    ads.stop();
    at(29);
    expect(told()).toEqual([]);
  });
});
