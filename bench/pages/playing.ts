// The floor of a press on a film: the same requests one after another, and the same engine with a bare video element.
import type { RecordedRequest } from '../shared/measured-build';

declare const playing: { requests: RecordedRequest[]; start: number };

const film = document.createElement('video');
film.style.width = '100%';
document.getElementById('root')?.append(film);

const play = async () => {
  const loading = import('shaka-player/dist/shaka-player.compiled-es2021.js');
  let address = '';
  for (const { url, method, headers, body } of playing.requests) {
    const reply = (await (await fetch(url, { method, headers, body })).json()) as { contentURL?: string };
    address = reply.contentURL ?? address;
  }
  const { default: engine } = await loading;
  const player = new engine.Player();
  await player.attach(film);
  await player.load(address, playing.start);
  await film.play();
};
addEventListener('click', () => void play(), { once: true });
