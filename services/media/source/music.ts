import { writeFileSync } from 'node:fs';

const RATE = 24_000;

export interface Tune {
  /** Half-tones above the drone that the melody uses. */
  scale: number[];
  droneHertz: number;
  secondsPerNote: number;
}

/** A plucked melody over a drone, as a WAV file. Each tune is easy to tell from the others. */
export function playTune({ scale, droneHertz, secondsPerNote }: Tune, seconds: number, output: string) {
  const sound = new Float32Array(seconds * RATE);

  const note = (hertz: number, at: number, length: number, loud: number, decay: number) => {
    const start = Math.round(at * RATE);
    const end = Math.min(sound.length, start + length * RATE);
    for (let index = start; index < end; index++) {
      const time = (index - start) / RATE;
      const swell = Math.min(1, time / 0.008) * Math.exp(-time * decay) * Math.min(1, (end - index) / (0.05 * RATE));
      const tone = [1, 2, 3].reduce((sum, part) => sum + Math.sin(2 * Math.PI * hertz * part * time) / part ** 2.2, 0);
      sound[index] += tone * loud * swell;
    }
  };

  for (let at = 0; at < seconds; at += 4) {
    note(droneHertz, at, 4.4, 0.16, 0.25);
    note(droneHertz * 1.5, at, 4.4, 0.1, 0.25);
  }
  let step = 0;
  for (let at = 0; at < seconds - 2; at += secondsPerNote) {
    const index = Math.round(Math.sin(step * 0.9) * 3 + Math.sin(step * 0.37) * 2 + 4);
    const halfTones = scale[index % scale.length] + 12 * Math.floor(index / scale.length);
    if (step % 8 !== 7) note(droneHertz * 2 * 2 ** (halfTones / 12), at, 2, 0.22, 3.2);
    step++;
  }

  const header = Buffer.alloc(44);
  header.write('RIFF....WAVEfmt ', 'latin1');
  header.writeUInt32LE(36 + sound.length * 2, 4);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36, 'latin1');
  header.writeUInt32LE(sound.length * 2, 40);
  const samples = Buffer.alloc(sound.length * 2);
  for (const [index, value] of sound.entries()) {
    samples.writeInt16LE(Math.round(Math.max(-1, Math.min(1, value)) * 32_000), index * 2);
  }
  writeFileSync(output, Buffer.concat([header, samples]));
}
