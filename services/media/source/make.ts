import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { CLEAR_KEY } from '../clearKey';
import { dashManifest, hlsMaster, hlsPlaylist, type Stream, type Subtitles, subtitlePlaylist } from './manifests';
import { playTune, type Tune } from './music';
import { filmScenes, run, SECONDS } from './picture';
import { protectTrack } from './protect';
import { subtitleFile, subtitles } from './subtitles';
import { readTrack } from './track';

// Makes the clip that every title plays, in all its forms: `npx tsx services/media/source/make.ts` (needs ffmpeg).

const LIBRARY = join(process.cwd(), 'services/media/clip');

const tunes: { language: string; name: string; tune: Tune }[] = [
  { language: 'en', name: 'English', tune: { scale: [0, 2, 4, 7, 9], droneHertz: 110, secondsPerNote: 0.5 } },
  { language: 'ta', name: 'தமிழ்', tune: { scale: [0, 1, 4, 5, 7, 8, 11], droneHertz: 146.8, secondsPerNote: 0.25 } },
];

/** One track in pieces of four seconds that a player can ask for singly. */
const fragment = (input: string, codec: string[], output: string) => {
  const pieces = ['-movflags', 'empty_moov+default_base_moof+frag_keyframe', '-frag_duration', '4000000'];
  run('ffmpeg', [
    '-v',
    'error',
    '-y',
    '-i',
    input,
    ...codec,
    '-map_metadata',
    '-1',
    '-fflags',
    '+bitexact',
    ...pieces,
    output,
  ]);
};

async function make() {
  const work = mkdtempSync(join(tmpdir(), 'clip-'));
  rmSync(LIBRARY, { recursive: true, force: true });
  for (const folder of ['tracks', 'dash', 'hls', 'protected']) mkdirSync(join(LIBRARY, folder), { recursive: true });
  const save = (path: string, content: string | Buffer) => writeFileSync(join(LIBRARY, path), content);

  const film = join(work, 'film.mp4');
  await filmScenes(work, film);
  fragment(film, ['-c', 'copy'], join(LIBRARY, 'tracks/video.mp4'));
  for (const { language, tune } of tunes) {
    const sound = join(work, `${language}.wav`);
    playTune(tune, SECONDS, sound);
    fragment(sound, ['-c:a', 'aac', '-b:a', '24k'], join(LIBRARY, `tracks/audio-${language}.mp4`));
  }
  rmSync(work, { recursive: true });

  const stream = (folder: string, name: string, facts: Pick<Stream, 'kind' | 'language' | 'name'>): Stream => {
    const track = readTrack(readFileSync(join(LIBRARY, folder, name)), SECONDS);
    return { ...track, ...facts, file: `../${folder}/${name}` };
  };
  const video = stream('tracks', 'video.mp4', { kind: 'video' });
  const audio = tunes.map(({ language, name }) =>
    stream('tracks', `audio-${language}.mp4`, { kind: 'audio', language, name }),
  );
  const texts = subtitles.map(({ language, name }): Subtitles => {
    save(`tracks/subtitles-${language}.vtt`, subtitleFile(language));
    return { language, name, file: `../tracks/subtitles-${language}.vtt` };
  });

  save('dash/clip.mpd', dashManifest([video, ...audio], texts, SECONDS));
  const listOf = ({ file }: Stream | Subtitles) => file.replace(/^.*\/(.+)\..+$/, '$1.m3u8');
  save('hls/master.m3u8', hlsMaster([video, ...audio], texts, listOf));
  for (const track of [video, ...audio]) save(`hls/${listOf(track)}`, hlsPlaylist(track));
  for (const track of texts) save(`hls/${listOf(track)}`, subtitlePlaylist(track, SECONDS));

  for (const name of ['video.mp4', 'audio-en.mp4']) {
    save(`protected/${name}`, protectTrack(readFileSync(join(LIBRARY, 'tracks', name)), CLEAR_KEY.id, CLEAR_KEY.value));
  }
  const secret = [
    stream('protected', 'video.mp4', { kind: 'video' }),
    stream('protected', 'audio-en.mp4', { kind: 'audio', language: 'en' }),
  ];
  save('protected/clip.mpd', dashManifest(secret, texts, SECONDS, CLEAR_KEY.id));
}

make().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
