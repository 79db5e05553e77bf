// Films what members broadcast, record and post into `../../videos`, with the voice that belongs to the
// lips. Needs ffmpeg with x264:
//
//   npx tsx sandbox/assets/studio/live/film.ts [part of a file's name …]
//
// Shows are fragmented MP4 whose pieces begin with a whole picture: they play as they are, and the pieces
// can be sent one by one.

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { feed } from '../feed';
import { openStudio } from '../openStudio';
import { programmeOf, programmes, speakers, type ShowName } from './programme';
import { RATE, record } from './voice';

const PAGES = 4;

/** Broadcasts are sent in pieces of two seconds, recordings in larger ones. */
const isReplay = (name: ShowName) => name.startsWith('replay');
const isPost = (name: ShowName) => name.startsWith('rooms/');

async function film(name: ShowName) {
  const programme = programmeOf(name);
  const {
    size,
    seconds,
    rate = 12,
    crf = isReplay(name) ? 28 : 38,
    lines = {},
    chords,
  } = programme;
  const voices = Object.entries(lines).map(([who, said]) => [speakers[who]!, said] as const);
  const file = fileURLToPath(new URL(`../../videos/${name}.mp4`, import.meta.url));
  const folder = await mkdtemp(join(tmpdir(), 'show-'));
  const heard = join(folder, 'sound');
  const studio = await openStudio();
  try {
    await writeFile(heard, Buffer.from(record({ seconds, voices, chords }).buffer));
    const picture = ['-f', 'image2pipe', '-framerate', `${rate}`, '-c:v', 'mjpeg', '-i', '-'];
    const sound = ['-f', 'f32le', '-ar', `${RATE}`, '-ac', '1', '-i', heard];
    const coding = isReplay(name)
      ? ['-c:v', 'libx264', '-preset', 'slow', '-tune', 'animation', '-refs', '3', '-bf', '0']
      : ['-c:v', 'libvpx-vp9', '-b:v', '0', '-cpu-used', '2', '-row-mt', '1'];
    const speech = isReplay(name) ? ['-c:a', 'aac'] : ['-c:a', 'libopus', '-strict', '-2'];
    const piece = `${rate * (isReplay(name) ? 4 : 2)}`;
    const pieces = ['-g', piece, '-keyint_min', piece, '-crf', `${crf}`, '-pix_fmt', 'yuv420p'];
    const tone = ['-ar', '48000', '-ac', '1', '-b:a', '40k'];
    const parts = [
      '-movflags',
      isPost(name) ? 'faststart' : 'frag_keyframe+empty_moov+default_base_moof',
    ];
    const ffmpeg = spawn(
      'ffmpeg',
      [
        ...['-v', 'error', '-y', ...picture, ...sound],
        ...[...coding, ...pieces, ...speech, ...tone, ...parts, file],
      ],
      { stdio: ['pipe', 'inherit', 'inherit'] },
    );
    const closed = once(ffmpeg, 'close');
    const pages = await Promise.all(Array.from({ length: PAGES }, () => studio.openBoard()));
    const order = (time: number) => ({ kind: 'show', name, time }) as const;
    await feed(ffmpeg.stdin, pages, {
      seconds,
      rate,
      width: isPost(name) ? 720 : size[0] / 2,
      order,
    });
    await closed;
    console.log(file);
  } finally {
    await studio.close();
    await rm(folder, { recursive: true });
  }
}

async function filmAll(wanted: string[]) {
  const names = Object.keys(programmes) as ShowName[];
  const chosen = wanted.flatMap((part) => names.filter((name) => name.includes(part)));
  for (const name of wanted.length > 0 ? chosen : names) await film(name);
}

void filmAll(process.argv.slice(2));
