// Composes the sandbox's tunes into `../music`. Needs ffmpeg with LAME:
//
//   npx tsx sandbox/assets/studio/music.ts

import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { FRAME_BYTES, FRAMES_PER_SECOND, type Tune } from '../music';

const RATE = 24_000;
const BARS = 8;
const STEPS = BARS * 16;

interface Score {
  /** How long the eight bars last; whole frames, so that the end meets the beginning. */
  seconds: number;
  /** One chord for each two bars, as MIDI notes from the bass up. */
  chords: readonly (readonly number[])[];
  /** Which notes of the chord the melody takes, step by step; a dot rests. */
  melody: string;
  kick: string;
  hat: string;
}

const scores: Readonly<Record<Tune, Score>> = {
  tide: {
    seconds: 18,
    chords: [
      [45, 57, 60, 64, 67],
      [41, 53, 57, 60, 64],
      [48, 55, 60, 64, 67],
      [43, 55, 59, 62, 66],
    ],
    melody: '4..3..2.4..3..1.',
    kick: 'x...x...x...x...',
    hat: '..x...x...x...xx',
  },
  mirage: {
    seconds: 15,
    chords: [
      [50, 57, 62, 65, 69],
      [46, 58, 62, 65, 70],
      [53, 57, 60, 65, 69],
      [48, 55, 60, 64, 70],
    ],
    melody: '1.2.4.2.3.2.4.1.',
    kick: 'x..x..x.x..x..x.',
    hat: 'x.x.x.x.x.x.x.x.',
  },
  lantern: {
    seconds: 24,
    chords: [
      [43, 55, 59, 62, 66],
      [40, 55, 59, 64, 67],
      [48, 55, 60, 64, 71],
      [50, 57, 62, 66, 69],
    ],
    melody: '4.....3...2.....',
    kick: '................',
    hat: '................',
  },
};

const pitch = (note: number) => 440 * 2 ** ((note - 69) / 12);

function compose({ seconds, chords, melody, kick, hat }: Score): Float32Array {
  const length = seconds * RATE;
  const sound = new Float32Array(length);
  const step = length / STEPS;
  /** A note that rings over the end goes on at the beginning. */
  const play = (at: number, lasts: number, wave: (time: number) => number) => {
    const start = Math.round(at * step);
    for (let frame = 0; frame < lasts * RATE; frame += 1) {
      sound[(start + frame) % length]! += wave(frame / RATE);
    }
  };
  const tone = (note: number, time: number) => Math.sin(2 * Math.PI * pitch(note) * time);

  for (let at = 0; at < STEPS; at += 1) {
    const chord = chords[Math.floor(at / 32)]!;
    if (at % 32 === 0) {
      const lasts = (32 * step) / RATE;
      const swell = (time: number) => Math.sin((Math.PI * time) / (lasts * 1.15)) ** 0.6;
      for (const note of chord.slice(1)) {
        play(at, lasts * 1.15, (time) => {
          const shimmer = tone(note, time) + 0.5 * tone(note, time * 1.004);
          return 0.045 * swell(time) * shimmer;
        });
      }
    }
    if (at % 8 === 0) {
      play(at, 0.9, (time) => 0.16 * Math.exp(-3 * time) * tone(chord[0]!, time));
    }
    const voice = chord[Number(melody[at % 16])];
    if (voice) {
      play(at, 1.2, (time) => {
        const bell = tone(voice + 12, time) + 0.3 * tone(voice + 24, time);
        return 0.09 * Math.min(1, time * 200) * Math.exp(-4 * time) * bell;
      });
    }
    if (kick[at % 16] === 'x') {
      play(at, 0.25, (time) => {
        const fall = 2 * Math.PI * (50 * time + 4 * (1 - Math.exp(-30 * time)));
        return 0.3 * Math.exp(-14 * time) * Math.sin(fall);
      });
    }
    if (hat[at % 16] === 'x') {
      play(at, 0.06, (time) => 0.05 * Math.exp(-70 * time) * (Math.random() * 2 - 1));
    }
  }
  return sound;
}

/** Three rounds are encoded, and the middle one is kept: it knows of no beginning and no end. */
function encode(sound: Float32Array, seconds: number): Buffer {
  const round = Buffer.from(sound.buffer);
  const input = Buffer.concat([round, round, round]);
  const source = ['-f', 'f32le', '-ar', String(RATE), '-ac', '1', '-i', '-'];
  const target = ['-c:a', 'libmp3lame', '-b:a', '32k', '-reservoir', '0', '-write_xing', '0'];
  const options = [...source, ...target, '-id3v2_version', '0', '-f', 'mp3', '-'];
  const rounds = execFileSync('ffmpeg', ['-v', 'error', ...options], { input });
  const bytes = seconds * FRAMES_PER_SECOND * FRAME_BYTES;
  return rounds.subarray(Math.round(bytes), Math.round(2 * bytes));
}

const folder = fileURLToPath(new URL('../music', import.meta.url));
mkdirSync(folder, { recursive: true });
for (const [name, score] of Object.entries(scores)) {
  writeFileSync(`${folder}/${name}.mp3`, encode(compose(score), score.seconds));
}
