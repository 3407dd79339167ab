import { spawnSync } from 'node:child_process';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import sharp from 'sharp';
import { catalogue } from '../../catalogue';
import type { Look } from '../../catalogue/types';
import { HEIGHT as ART_HEIGHT, Painter } from '../../images/painter';
import { scenes } from '../../images/scenes';
import { ADS, FILM_SECONDS, PIECE_SECONDS, QUALITIES } from '../reels';

const FRAMES_PER_SECOND = 25;
const [WIDTH, HEIGHT] = [640, 360];
const FADE_SECONDS = 0.6;

/** One shot for each title: its scene, along which the camera moves by a pixel with every frame. */
const SHOTS = [
  ...['salt-and-silk', 'the-tidewatchers', 'ember-season', 'harbour-lights', 'the-glass-regatta', 'paper-comets'],
  ...['tern-island', 'slow-lightning', 'small-hours-kitchen', 'under-a-borrowed-sun', 'night-bus-to-everywhere'],
  ...['captain-puddle', 'dust-choir', 'border-weather', 'the-thousandth-kolam', 'tin-astronaut', 'ironbark-junction'],
  ...['where-the-tarmac-ends', 'half-the-orchard', 'kettle-on-the-moon', 'rope-stone-air', 'great-small-sheds'],
];

export function run(command: string, args: string[]) {
  const { status, stderr, error } = spawnSync(command, args, { encoding: 'utf8' });
  if (status !== 0) throw new Error(`${command} failed: ${error?.message ?? stderr}`);
}

const font = createRequire(`${process.cwd()}/package.json`).resolve(
  '@fontsource/barlow-condensed/files/barlow-condensed-latin-600-normal.woff',
);

/** A drawing that is as much wider than the picture as the camera travels. */
async function draw(id: string, look: Look, travel: number, file: string) {
  const width = (ART_HEIGHT * (WIDTH + travel)) / HEIGHT;
  const painter = new Painter({ width, x: width / 2, y: 420 }, look, id);
  scenes[look.motif](painter, '');
  const picture = sharp(Buffer.from(painter.svg(WIDTH + travel, HEIGHT)));
  await picture.png().toFile(file);
}

const travelIn = (seconds: number) => Math.ceil(seconds * FRAMES_PER_SECOND) + 2;
const still = (file: string, seconds: number) => [
  ...['-loop', '1', '-framerate', `${FRAMES_PER_SECOND}`, '-t', `${seconds}`, '-i', file],
];
const pan = (input: number, travel: number) =>
  `[${input}]crop=${WIDTH}:${HEIGHT}:x='${input % 2 === 0 ? 'n' : `${travel}-n`}':y=0,setsar=1,format=yuv420p`;

/** The same picture in all qualities; each says in its corner which one it is. */
const develop = (inputs: string[], filters: string[], result: string, seconds: number, outputs: string[]) => {
  const copies = QUALITIES.map((_, index) => `[copy${index}]`);
  const sizes = QUALITIES.map(({ width, height }, index) => {
    const label = `text='${height}p':x=w*0.97-tw:y=h*0.12:fontsize=h/30+8:fontcolor=white@0.7`;
    return `${copies[index]}scale=${width}:${height},drawtext=fontfile=${font}:${label}[out${index}]`;
  });
  const gop = `${FRAMES_PER_SECOND * PIECE_SECONDS}`;
  const codec = [
    ...['-c:v', 'libx264', '-preset', 'veryslow', '-profile:v', 'high', '-pix_fmt', 'yuv420p', '-threads', '4'],
    ...['-g', gop, '-keyint_min', gop, '-sc_threshold', '0', '-t', `${seconds}`],
  ];
  run('ffmpeg', [
    ...['-v', 'error', '-y', ...inputs, '-filter_complex'],
    [...filters, `${result}split=${QUALITIES.length}${copies.join('')}`, ...sizes].join(';'),
    ...outputs.flatMap((output, index) => ['-map', `[out${index}]`, ...codec, '-crf', QUALITIES[index].crf, output]),
  ]);
};

/** Films the scenes, with the time in a corner so that a jump can be checked by eye. */
export async function filmScenes(folder: string, outputs: string[]) {
  const shotSeconds = (FILM_SECONDS + FADE_SECONDS * (SHOTS.length - 1)) / SHOTS.length;
  const travel = travelIn(shotSeconds);
  const inputs: string[] = [];
  for (const id of SHOTS) {
    const title = catalogue.titles.find((candidate) => candidate.id === id);
    if (!title?.look) throw new Error(`Nothing to film for ${id}`);
    const file = join(folder, `${id}.png`);
    await draw(id, title.look, travel, file);
    inputs.push(...still(file, shotSeconds));
  }
  const pans = SHOTS.map((_, shot) => `${pan(shot, travel)}[s${shot}]`);
  const fades = SHOTS.slice(1).map((_, index) => {
    const before = index === 0 ? '[s0]' : `[f${index}]`;
    const offset = ((shotSeconds - FADE_SECONDS) * (index + 1)).toFixed(3);
    return `${before}[s${index + 1}]xfade=duration=${FADE_SECONDS}:offset=${offset}[f${index + 1}]`;
  });
  const time = `text='%{pts\\:gmtime\\:0\\:%M\\\\\\:%S}':x=w*0.97-tw:y=14:fontsize=30:fontcolor=white@0.9`;
  const clock = `[f${SHOTS.length - 1}]drawtext=fontfile=${font}:${time}[film]`;
  develop(inputs, [...pans, ...fades, clock], '[film]', FILM_SECONDS, outputs);
}

/** The advertisements, one after another. */
export async function filmAds(folder: string, outputs: string[]) {
  const inputs: string[] = [];
  const filters: string[] = [];
  for (const [index, { id, name, look, seconds }] of ADS.entries()) {
    const file = join(folder, `${id}.png`);
    await draw(id, look, travelIn(seconds), file);
    inputs.push(...still(file, seconds));
    const text = `text='${name}':x=(w-tw)/2:y=(h-th)/2:fontsize=54:fontcolor=white:box=1:boxcolor=black@0.55:boxborderw=18`;
    filters.push(`${pan(index, travelIn(seconds))},drawtext=fontfile=${font}:${text}[ad${index}]`);
  }
  filters.push(`${ADS.map((_, index) => `[ad${index}]`).join('')}concat=n=${ADS.length}:v=1[ads]`);
  const seconds = ADS.reduce((sum, ad) => sum + ad.seconds, 0);
  develop(inputs, filters, '[ads]', seconds, outputs);
}

/** One small picture for every few seconds of the film, in rows on one sheet. */
export function printThumbnails(film: string, every: number, columns: number, output: string) {
  const rows = Math.ceil(FILM_SECONDS / every / columns);
  const filter = `fps=1/${every}:start_time=0:round=up,scale=160:90,tile=${columns}x${rows}`;
  run('ffmpeg', ['-v', 'error', '-y', '-i', film, '-vf', filter, '-frames:v', '1', '-q:v', '4', output]);
}
