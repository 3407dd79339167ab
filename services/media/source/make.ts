import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ADS, LANGUAGES, PIECE_SECONDS, QUALITIES, SOUND_SECONDS, THUMBNAILS } from '../reels';
import { playTune, type Tune } from './music';
import { filmAds, filmScenes, printThumbnails, run } from './picture';

// Makes the clip that every title plays: `npx tsx services/media/source/make.ts` (needs ffmpeg).

const LIBRARY = join(process.cwd(), 'services/media/clip');

const tunes: Record<string, Tune> = {
  en: { scale: [0, 2, 4, 7, 9], droneHertz: 110, secondsPerNote: 0.5 },
  ta: { scale: [0, 1, 4, 5, 7, 8, 11], droneHertz: 146.8, secondsPerNote: 0.25 },
  ads: { scale: [0, 4, 7, 12], droneHertz: 196, secondsPerNote: 0.2 },
};

/** One track in pieces that a player can ask for singly. */
const fragment = (input: string, codec: string[], output: string) =>
  run('ffmpeg', [
    ...['-v', 'error', '-y', '-i', input, ...codec, '-map_metadata', '-1', '-fflags', '+bitexact'],
    ...['-movflags', 'empty_moov+default_base_moof+frag_keyframe', '-frag_duration', `${PIECE_SECONDS * 1_000_000}`],
    join(LIBRARY, output),
  ]);

async function make() {
  const work = mkdtempSync(join(tmpdir(), 'clip-'));
  rmSync(LIBRARY, { recursive: true, force: true });
  mkdirSync(LIBRARY, { recursive: true });

  for (const [reel, film] of Object.entries({ video: filmScenes, 'ads-video': filmAds })) {
    const outputs = QUALITIES.map(({ height }) => join(work, `${reel}-${height}.mp4`));
    await film(work, outputs);
    for (const [index, { height }] of QUALITIES.entries()) {
      fragment(outputs[index], ['-c', 'copy'], `${reel}-${height}.mp4`);
    }
  }
  const sheet = join(work, 'thumbnails.png');
  printThumbnails(join(work, `video-${QUALITIES[0].height}.mp4`), THUMBNAILS.everySeconds, THUMBNAILS.columns, sheet);
  run('ffmpeg', ['-v', 'error', '-y', '-i', sheet, '-q:v', '5', join(LIBRARY, 'thumbnails.jpg')]);

  const record = (tune: Tune, seconds: number, output: string) => {
    const sound = join(work, 'sound.wav');
    playTune(tune, seconds, sound);
    fragment(sound, ['-c:a', 'aac', '-b:a', '24k'], output);
  };
  for (const { language } of LANGUAGES) record(tunes[language], SOUND_SECONDS, `audio-${language}.mp4`);
  const adSeconds = ADS.reduce((sum, { seconds }) => sum + seconds, 0);
  record(tunes.ads, adSeconds, 'ads-audio.mp4');
  rmSync(work, { recursive: true });
}

make().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
