/*
 * Starts the services once and reads their manifests over HTTP, as a player would. DASH and HLS
 * are both turned into lists of NamedPiece, so that one test can check either, and timeWithin
 * compares what a manifest claims with the time stored in the piece itself. The tests share one
 * server and move its clock, hence the reset before each of them.
 */
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { type RunningServices, startServices } from '../server';
import { contentOf } from './boxes';

let services: RunningServices;
beforeAll(async () => {
  services = await startServices({ quiet: true });
});
beforeEach(() => fetch(`${services.url}/_control/reset`, { method: 'POST' }));
afterAll(() => services.close());

/**
 * Short paths are resolved below /media/, while addresses from a manifest begin with a slash and
 * replace the whole path, so both can be passed.
 */
const get = (path: string) => fetch(new URL(path, `${services.url}/media/`));
const textOf = async (path: string) => (await get(path)).text();
const setClock = (clockOffsetMs: number) =>
  fetch(`${services.url}/_control/settings`, { method: 'POST', body: JSON.stringify({ clockOffsetMs }) });

interface NamedPiece {
  track: string;
  address: string;
  /** Seconds; a playlist tells only how long its pieces are. */
  start: number;
  duration: number;
}

/** The pieces that a manifest names. */
const piecesOf: Record<string, (text: string) => NamedPiece[]> = {
  mpd: (text) =>
    [...text.matchAll(/<AdaptationSet.*?<\/AdaptationSet>/gs)].flatMap(([set]) => {
      // A missing attribute reads as empty. Subtitle sets have no timeline, so they add no pieces.
      const value = (name: string) => set.match(new RegExp(` ${name}="(.+?)"`))?.[1] ?? '';
      let [number, start] = [Number(value('startNumber')), 0];
      const scale = Number(value('timescale'));
      // r counts the repeats after the first piece: t="0" d="8" r="2" at a timescale of 2 gives
      // three pieces, at 0, 4 and 8 seconds. The number runs on from entry to entry, while the
      // start is set anew by each t.
      return [...set.matchAll(/<S t="(\d+)" d="(\d+)" r="(\d+)"/g)].flatMap(([, t, d, r]) => {
        start = Number(t);
        return Array.from({ length: Number(r) + 1 }, () => {
          // The first representation stands for its whole set, so one quality of the picture is
          // listed. The test of the moving window counts on that being video-360.
          const [, track] = set.match(/<Representation id="(.+?)"/) ?? [];
          const address = value('media').replace('$RepresentationID$', track).replace('$Number$', `${number}`);
          const piece = { track, address, start: start / scale, duration: Number(d) / scale };
          number += 1;
          start += Number(d);
          return piece;
        });
      });
    }),
  m3u8: (text) => {
    let start = 0;
    return [...text.matchAll(/#EXTINF:(.+),\n(.+)/g)].map(([, duration, address]) => {
      start += Number(duration);
      // Split at its slashes, /media/film/piece/video-270/3 has the track at index 4, after the
      // empty text before the first slash. Starts count from the first listed piece, not from the
      // beginning of the reel.
      return { track: address.split('/')[4], address, start: start - Number(duration), duration: Number(duration) };
    });
  },
};
const listed = async (path: string) => piecesOf[path.split('.')[1]](await textOf(path));

/** The time that a piece carries itself, in seconds. */
const timeWithin = async ({ address }: NamedPiece) => {
  // The piece holds its time in units that its track's head defines, so both are fetched.
  const [piece, head] = await Promise.all(
    [address, address.replace(/\d+$/, 'head')].map(async (path) => Buffer.from(await (await get(path)).arrayBuffer())),
  );
  // After four bytes of version and flags come two times of four bytes each, then the timescale.
  // This holds for version 0 of the box; below, the 64-bit time is that of version 1.
  const scale = contentOf(head, 'moov', 'trak', 'mdia', 'mdhd').readUInt32BE(12);
  return Number(contentOf(piece, 'moof', 'traf', 'tfdt').readBigUInt64BE(4)) / scale;
};

it.each(['film/film/720/film.mpd', 'secret/film/720/film.mpd', 'film/film/720/video-270.m3u8'])(
  '%s covers its time without a gap, longer than the film itself',
  async (path) => {
    const pieces = await listed(path);
    for (const track of new Set(pieces.map((piece) => piece.track))) {
      const own = pieces.filter((piece) => piece.track === track);
      // The slice begins at the second piece, so own[index] is the one before it.
      const gaps = own.slice(1).map(({ start }, index) => Math.abs(own[index].start + own[index].duration - start));
      expect(Math.max(...gaps)).toBeLessThan(0.001);
      const last = own[own.length - 1];
      expect(last.start + last.duration).toBeCloseTo(720, 1);
      // Beginning, middle and end must agree with the manifest to within 0.005 seconds. A
      // playlist's starts are summed from its lengths, so for it this is the check that would
      // notice a gap.
      for (const piece of [own[0], own[80], last]) expect(await timeWithin(piece)).toBeCloseTo(piece.start, 2);
    }
  },
);

it('leads from the master playlist to three qualities, two sounds and the subtitles', async () => {
  const master = await textOf('film/film/600/film.m3u8');
  // Sounds and subtitles stand in a URI attribute, pictures on a line of their own.
  const lists = [...master.matchAll(/^[\w-]+\.m3u8$|URI="(.+?)"/gm)].map(([line, uri]) => uri ?? line);
  expect(lists.sort()).toEqual(
    ['audio-en', 'audio-ta', 'subtitles-en', 'subtitles-ta', 'video-180', 'video-270', 'video-360'].map(
      (name) => `${name}.m3u8`,
    ),
  );
  const rates = [...master.matchAll(/BANDWIDTH=(\d+)/g)].map(([, rate]) => Number(rate));
  expect(new Set(rates).size).toBe(3);
  const subtitles = (await textOf('film/film/600/subtitles-ta.m3u8')).match(/^\/media.+$/m)?.[0] ?? '';
  // A film of 600 seconds must have a cue up to its last second, in Tamil letters.
  expect(await textOf(subtitles)).toMatch(/^WEBVTT[\s\S]+00:09:55\.200 --> 00:09:59\.700\n.+[\u0b80-\u0bff]/);
});

it.each(['film/live/wexa-one/now/live.mpd', 'film/live/wexa-one/now/video-360.m3u8'])(
  '%s moves on with the clock and keeps what it named',
  async (path) => {
    const before = await listed(path);
    await setClock(60_000);
    const after = await listed(path);
    const shared = before.filter(({ address }) => after.some((piece) => piece.address === address));
    const video = (pieces: NamedPiece[]) => pieces.filter(({ track }) => track === 'video-360');
    expect(video(after)).toHaveLength(75);
    // The window of 300 seconds holds 75 pieces of 4 seconds. A minute drops 15 of them and leaves
    // 60, or 59 if the real clock passes into another piece between the two requests.
    expect(video(shared).length).toBeGreaterThanOrEqual(59);
    expect(video(shared).length).toBeLessThanOrEqual(60);
    expect(await timeWithin(after[0])).toBeLessThan(await timeWithin(after[1]));
  },
);

it.each(['live.mpd', 'audio-ta.m3u8'])('a programme grows in %s until it ends', async (file) => {
  // Rounded down to the minute, in seconds. The programme lasts 900 seconds and has at least four
  // minutes left, so it is still open after a shift of 120 seconds and over after 400.
  const now = Math.floor(Date.now() / 60_000) * 60;
  const path = `film/live/wexa-one/${now - 600}-${now + 300}/${file}`;
  const isOpen = async () => !/type="static"|ENDLIST/.test(await textOf(path));
  const length = async () => {
    // Of a DASH manifest the picture alone is summed, or the sounds would count as well. The
    // playlist of a sound is left empty by this filter and is then summed whole.
    const pieces = (await listed(path)).filter(({ track }) => track !== 'audio-en' && track !== 'audio-ta');
    return (pieces.length > 0 ? pieces : await listed(path)).reduce((sum, { duration }) => sum + duration, 0);
  };
  const early = await length();
  expect(await isOpen()).toBe(true);
  await setClock(120_000);
  expect((await length()) - early).toBeCloseTo(120, 0);
  await setClock(400_000);
  expect(await isOpen()).toBe(false);
  expect(Math.abs((await length()) - 900)).toBeLessThan(5);
});

it.each([
  'film/piece/nothing/1',
  'film/piece/video-360/..%2fhead',
  'film/film/600/nothing.m3u8',
  'film/live/a/b/live.mpd',
])('has nothing at %s', async (path) => expect((await get(path)).status).toBe(404));
