import { statSync } from 'node:fs';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { type RunningServices, startServices } from '../server';

let services: RunningServices;
beforeAll(async () => {
  services = await startServices({ quiet: true });
});
afterAll(() => services.close());

const get = (path: string, range?: string) =>
  fetch(new URL(path, `${services.url}/media/`), { headers: range ? { Range: range } : {} });

/** Files and the pieces of them that a manifest names. */
const piecesOf: Record<string, (text: string) => [file: string, from: number, to: number][]> = {
  mpd: (text) =>
    [...text.matchAll(/<BaseURL>(.+?)<\/BaseURL>(.*?)<\/Representation>/gs)].flatMap(([, file, list]) =>
      [...list.matchAll(/mediaRange="(\d+)-(\d+)"/g)].map(
        ([, from, to]) => [file, +from, +to] as [string, number, number],
      ),
    ),
  m3u8: (text) =>
    [...text.matchAll(/BYTERANGE:(\d+)@(\d+)\n(.+)/g)].map(([, size, from, file]) => [file, +from, +from + +size - 1]),
};

it.each([
  ['dash/clip.mpd', 45],
  ['protected/clip.mpd', 30],
  ['hls/video.m3u8', 15],
  ['hls/audio-ta.m3u8', 15],
])('%s names whole pieces of its tracks', async (manifest, count) => {
  const pieces = piecesOf[manifest.split('.')[1]](await (await get(manifest)).text());
  expect(pieces).toHaveLength(count);
  for (const [file, from, to] of pieces) {
    const piece = await get(new URL(file, `${services.url}/media/${manifest}`).href, `bytes=${from}-${to}`);
    const bytes = Buffer.from(await piece.arrayBuffer());
    expect([piece.status, bytes.length, bytes.toString('latin1', 4, 8)]).toEqual([206, to - from + 1, 'moof']);
  }
});

it('leads from the master playlist to the picture, two sounds and the subtitles', async () => {
  const master = await (await get('hls/master.m3u8')).text();
  const lists = [...master.matchAll(/^[\w-]+\.m3u8$|URI="(.+?)"/gm)].map(([line, uri]) => uri ?? line);
  expect(lists.sort()).toEqual(
    ['audio-en', 'audio-ta', 'subtitles-en', 'subtitles-ta', 'video'].map((name) => `${name}.m3u8`),
  );
  for (const list of lists) expect((await get(`hls/${list}`)).status).toBe(200);
});

it.each([
  ['bytes=0-9', 206, 10],
  ['bytes=-5', 206, 5],
  ['bytes=99999999-', 416, 0],
  [undefined, 200, statSync('services/media/clip/tracks/video.mp4').size],
])('answers the range %s', async (range, status, length) => {
  const response = await get('tracks/video.mp4', range);
  expect([response.status, (await response.arrayBuffer()).byteLength]).toEqual([status, length]);
});

it.each(['tracks/nothing.mp4', 'tracks/..%2f..%2froutes.ts', '..%2fsource/make.ts'])(
  'serves nothing from outside the library: %s',
  async (path) => expect((await get(path)).status).toBe(404),
);
