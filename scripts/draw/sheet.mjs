// All packed pictures on one sheet, at the size at which screens show them, to judge them together:
// node scripts/draw/sheet.mjs sheet.png [part of a name …]
import { readFile, readdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { chromiumPath } from '../chromium.mjs';
import { assets } from './render.mjs';

const [target, ...wanted] = process.argv.slice(2);
const names = (await readdir(assets, { recursive: true }))
  .filter((file) => file.endsWith('@3x.png'))
  .filter((file) => wanted.length === 0 || wanted.some((name) => file.includes(name)))
  .sort((a, b) => Number(b.startsWith('icons')) - Number(a.startsWith('icons')));

const figures = await Promise.all(
  names.map(async (name) => {
    const data = await readFile(join(assets, name), 'base64');
    const ground = name.includes('ic_fab_') && !name.includes('plus') ? ' class="light"' : '';
    return `<figure><img${ground} srcset="data:image/png;base64,${data} 3x"><figcaption>${name.replace('@3x.png', '')}</figcaption></figure>`;
  }),
);

const browser = await chromium.launch({ executablePath: chromiumPath(), args: ['--disable-gpu'] });
const page = await browser.newPage({
  viewport: { width: 1100, height: 800 },
  deviceScaleFactor: 2,
});
await page.setContent(`<style>
  body { margin: 20px; display: flex; flex-wrap: wrap; gap: 14px; align-items: end; align-content: start; background: #08090a }
  figure { margin: 0; min-width: 62px; text-align: center }
  figcaption { margin-top: 4px; font: 6px sans-serif; color: #7c8992 }
  .light { padding: 14px; border-radius: 50%; background: #fbfbfb }
</style>${figures.join('')}`);
await page.waitForTimeout(200);
await writeFile(target, await page.screenshot({ fullPage: true }));
await browser.close();
