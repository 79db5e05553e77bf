// Draws the photos that lie on the sandbox's phone into `../pictures/library`:
//
//   npx tsx sandbox/assets/studio/phoneLibrary.ts [part of a file's name …]

import { mkdir, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import type * as Board from './board';
import { collections } from '../../world/cards';
import { withExif } from './exif';
import type { LibraryPhoto } from './fanPhotos/library';
import { movingPicture } from './movingPicture.mjs';
import { openStudio } from './openStudio';
import { subjectOf } from './subjectOf';

/**
 * Resolved from the module's own place, so the working directory does not matter. The slash at the
 * end is needed, since `fill` appends the file name directly.
 */
const folder = fileURLToPath(new URL('../pictures/library/', import.meta.url));
/**
 * Built in Node and sent into the page as an argument, so it has to stay plain data.
 */
const cards = Object.fromEntries(collections.map((card) => [card.collectionId, subjectOf(card)]));

type Take = (
  name: LibraryPhoto,
  size: readonly [number, number],
  print?: Partial<Board.Print>,
) => Promise<Buffer>;

/**
 * The key is the name of the written file and also the text that the command line's parts are
 * matched against.
 */
const photos: Readonly<Record<string, (take: Take) => Promise<Buffer>>> = {
  'portrait.jpg': (take) => take('portrait', [1080, 1920]),
  'landscape.jpg': (take) => take('landscape', [1440, 1080]),
  'panorama.jpg': (take) => take('panorama', [3600, 1000], { quality: 0.6 }),
  'sideways.jpg': async (take) =>
    withExif(await take('upright', [1080, 1440], { width: 1440 }), {
      orientation: 6,
      maker: 'Sandbox',
      model: 'Fan phone',
      at: '2026:11:14 15:20:00',
      north: 37.5665,
      east: 126.978,
    }),
  'moving.gif': async (take) => {
    const frames: Buffer[] = [];
    // Waits for one frame at a time, which keeps them in the order in which they play.
    for (const name of ['moving1', 'moving2', 'moving3', 'moving4'] as const)
      frames.push(await take(name, [1080, 1440], { width: 270, type: 'image/png' }));
    return movingPicture(frames, 400);
  },
};

async function fill(wanted: string[]) {
  const studio = await openStudio();
  const page = await studio.openBoard();
  // The inner function runs in the page and sees no variables from here, so all it needs travels
  // in the argument list. `print` is spread last and wins: the panorama replaces quality 0.78 with
  // 0.6.
  const take: Take = async (name, size, print) => {
    const [address] = await page.evaluate(
      async ([path, order, prints]) => ((await import(path)) as typeof Board).print(order, prints),
      [
        '/studio/board',
        { kind: 'library', name, size, cards },
        [{ width: size[0], type: 'image/jpeg', quality: 0.78, ...print }],
      ] as const,
    );
    // The page answers with a data URL; what follows the comma is the picture in base64.
    return Buffer.from(address!.split(',')[1]!, 'base64');
  };
  await mkdir(folder, { recursive: true });
  // Without arguments every photo is drawn; otherwise one matching part is enough, so `mov` draws
  // just `moving.gif`.
  for (const [name, draw] of Object.entries(photos))
    if (wanted.length === 0 || wanted.some((part) => name.includes(part)))
      await writeFile(`${folder}${name}`, await draw(take));
  await studio.close();
}

void fill(process.argv.slice(2));
