// Films the motion cards that the records give a video, into `../videos`. Needs ffmpeg:
//
//   npx tsx sandbox/assets/studio/film.ts [part of a card's id …]

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { collections, type CardCollection } from '../../world/cards';
import type * as Board from './board';
import { openStudio } from './openStudio';
import { subjectOf } from './subjectOf';

const SECONDS = 4;
const RATE = 24;
const FRAMES = SECONDS * RATE;
const WIDTH = 528;

async function film(page: Page, card: CardCollection) {
  const file = fileURLToPath(
    new URL(`..${card.frontMedia!.replace('assets', 'videos')}`, import.meta.url),
  );
  const input = ['-f', 'image2pipe', '-framerate', `${RATE}`, '-c:v', 'png', '-i', '-'];
  const coding = ['-c:v', 'libvpx-vp9', '-b:v', '0', '-crf', '40', '-pix_fmt', 'yuv420p'];
  const ffmpeg = spawn(
    'ffmpeg',
    ['-v', 'error', '-y', ...input, ...coding, '-movflags', '+faststart', file],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const closed = once(ffmpeg, 'close');
  for (let frame = 0; frame < FRAMES; frame += 1) {
    const [picture] = await page.evaluate(
      async ([path, order, prints]) => ((await import(path)) as typeof Board).print(order, prints),
      [
        '/studio/board',
        { kind: 'front', card: subjectOf(card), moment: frame / FRAMES },
        [{ width: WIDTH, type: 'image/png', quality: 1 }],
      ] as const,
    );
    ffmpeg.stdin.write(Buffer.from(picture!.split(',')[1]!, 'base64'));
  }
  ffmpeg.stdin.end();
  await closed;
  console.log(file);
}

async function filmAll(wanted: string[]) {
  const cards = collections.filter(
    ({ collectionId, frontMedia }) =>
      frontMedia && (wanted.length === 0 || wanted.some((part) => collectionId.includes(part))),
  );
  const studio = await openStudio();
  await Promise.all(cards.map(async (card) => film(await studio.openBoard(), card))).finally(() =>
    studio.close(),
  );
}

void filmAll(process.argv.slice(2));
