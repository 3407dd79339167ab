import { spawnSync } from 'node:child_process';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import sharp from 'sharp';
import { catalogue } from '../../catalogue';
import { HEIGHT as ART_HEIGHT, Painter } from '../../images/painter';
import { scenes } from '../../images/scenes';

export const SECONDS = 60;
export const FRAMES_PER_SECOND = 25;
const [WIDTH, HEIGHT] = [640, 360];

/** One shot for each title: its scene, along which the camera moves by a pixel with every frame. */
const SHOTS = [
  'salt-and-silk',
  'the-tidewatchers',
  'ember-season',
  'harbour-lights',
  'the-glass-regatta',
  'paper-comets',
];
const FADE_SECONDS = 0.6;

export function run(command: string, args: string[]) {
  const { status, stderr, error } = spawnSync(command, args, { encoding: 'utf8' });
  if (status !== 0) throw new Error(`${command} failed: ${error?.message ?? stderr}`);
}

/** Films the scenes into one video file, with the time in a corner so that a jump can be checked by eye. */
export async function filmScenes(folder: string, output: string) {
  const shotSeconds = (SECONDS + FADE_SECONDS * (SHOTS.length - 1)) / SHOTS.length;
  const travel = Math.ceil(shotSeconds * FRAMES_PER_SECOND) + 2;
  const inputs: string[] = [];
  for (const id of SHOTS) {
    const title = catalogue.titles.find((candidate) => candidate.id === id);
    if (!title?.look) throw new Error(`Nothing to film for ${id}`);
    const width = (ART_HEIGHT * (WIDTH + travel)) / HEIGHT;
    const painter = new Painter({ width, x: width / 2, y: 420 }, title.look, id);
    scenes[title.look.motif](painter, '');
    const file = join(folder, `${id}.png`);
    await sharp(Buffer.from(painter.svg(WIDTH + travel, HEIGHT)))
      .png()
      .toFile(file);
    inputs.push('-loop', '1', '-framerate', `${FRAMES_PER_SECOND}`, '-t', `${shotSeconds}`, '-i', file);
  }
  const font = createRequire(`${process.cwd()}/package.json`).resolve(
    '@fontsource/barlow-condensed/files/barlow-condensed-latin-600-normal.woff',
  );
  const pans = SHOTS.map((_, shot) => {
    const x = shot % 2 === 0 ? 'n' : `${travel}-n`;
    return `[${shot}]crop=${WIDTH}:${HEIGHT}:x='${x}':y=0,setsar=1,format=yuv420p[s${shot}]`;
  });
  const fades = SHOTS.slice(1).map((_, index) => {
    const before = index === 0 ? '[s0]' : `[f${index}]`;
    const offset = ((shotSeconds - FADE_SECONDS) * (index + 1)).toFixed(3);
    return `${before}[s${index + 1}]xfade=duration=${FADE_SECONDS}:offset=${offset}[f${index + 1}]`;
  });
  const clock = `[f${SHOTS.length - 1}]drawtext=fontfile=${font}:text='%{pts\\:gmtime\\:0\\:%M\\\\\\:%S}':x=w-tw-18:y=14:fontsize=24:fontcolor=white@0.85[v]`;
  run('ffmpeg', [
    ...['-v', 'error', '-y', ...inputs, '-filter_complex', [...pans, ...fades, clock].join(';'), '-map', '[v]'],
    ...[
      '-c:v',
      'libx264',
      '-pix_fmt',
      'yuv420p',
      '-preset',
      'veryslow',
      '-profile:v',
      'high',
      '-crf',
      '29',
      '-t',
      `${SECONDS}`,
    ],
    ...['-g', `${FRAMES_PER_SECOND * 4}`, '-keyint_min', `${FRAMES_PER_SECOND * 4}`, '-sc_threshold', '0', output],
  ]);
}
