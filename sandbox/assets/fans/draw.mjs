// Prints the fans' profile pictures into `../pictures`, from where they are served:
//
//   node sandbox/assets/fans/draw.mjs

import { readFile, readdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { chromiumPath } from '../../../scripts/chromium.mjs';

const here = fileURLToPath(new URL('.', import.meta.url));
const SIZE = 240;

const browser = await chromium.launch({ executablePath: chromiumPath(), args: ['--disable-gpu'] });
const page = await browser.newPage();
for (const file of await readdir(here)) {
  if (!file.endsWith('.svg')) continue;
  const drawing = `data:image/svg+xml;base64,${await readFile(join(here, file), 'base64')}`;
  const picture = await page.evaluate(
    async ([address, size]) => {
      const image = new Image(size, size);
      image.src = address;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
      canvas.getContext('2d').drawImage(image, 0, 0, size, size);
      return canvas.toDataURL('image/webp', 0.85);
    },
    [drawing, SIZE],
  );
  const target = join(here, '../pictures', `fan-${file.replace('.svg', '.webp')}`);
  await writeFile(target, picture.split(',')[1], 'base64');
}
await browser.close();
