import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** All tunes are MP3 of 24 kHz and 32 kbit/s, whose frames are of one size and need no other. */
export const FRAME_BYTES = 96;
export const FRAMES_PER_SECOND = 24_000 / 576;

const folder = join(dirname(fileURLToPath(import.meta.url)), 'music');

export const tunes = ['tide', 'mirage', 'lantern'] as const;
export type Tune = (typeof tunes)[number];

/** A recording of that length: the tune, played again and again. */
export function recordingOf(tune: Tune, seconds: number): Buffer {
  const round = readFileSync(join(folder, `${tune}.mp3`));
  const bytes = Math.round(seconds * FRAMES_PER_SECOND) * FRAME_BYTES;
  return Buffer.alloc(bytes, round);
}
