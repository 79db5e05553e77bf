import { Buffer } from 'node:buffer';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { chromiumPath } from '../chromium.mjs';
import { fonts } from './fonts.mjs';

const designSystem = fileURLToPath(new URL('../../src/design-system/', import.meta.url));
export const assets = join(designSystem, 'assets/');
export const source = join(assets, 'source');

/** The gradients and motifs that all pictures share. */
export const parts = (await readFile(join(source, 'parts.svg'), 'utf8')).match(
  /<defs>[\s\S]*<\/defs>/,
)[0];

/** Opens a browser as a drawing board: `draw(svg, scale)` gives the picture as PNG. */
export async function openBoard() {
  const browser = await chromium.launch({
    executablePath: chromiumPath(),
    args: ['--disable-gpu', '--disable-background-networking'],
  });
  const pages = new Map();
  return {
    async draw(svg, scale) {
      if (!pages.has(scale)) pages.set(scale, await browser.newPage({ deviceScaleFactor: scale }));
      const page = pages.get(scale);
      const [, width, height] = svg.match(/width="([\d.]+)" height="([\d.]+)"/);
      await page.setViewportSize({ width: Math.ceil(width), height: Math.ceil(height) });
      const drawing = svg.replace(/(<svg[^>]*>)/, `$1${parts}`);
      const letters = svg.includes('<text') ? fonts : '';
      await page.setContent(
        `<style>${letters} body { margin: 0 } svg { display: block }</style>${drawing}`,
      );
      await page.evaluate(() => document.fonts.ready);
      return page.screenshot({ omitBackground: true });
    },
    /** The same picture as WebP, for soft shades: a tenth of the size. */
    async soften(png, quality) {
      pages.webp ??= await browser.newPage();
      const address = await pages.webp.evaluate(
        async ([source, wanted]) => {
          const image = new Image();
          image.src = source;
          await image.decode();
          const canvas = Object.assign(document.createElement('canvas'), {
            width: image.width,
            height: image.height,
          });
          const pen = canvas.getContext('2d');
          pen.drawImage(image, 0, 0);
          // Opacity is kept exactly, and takes most of the file when it has more steps than show.
          const sheet = pen.getImageData(0, 0, image.width, image.height);
          for (let at = 3; at < sheet.data.length; at += 4)
            sheet.data[at] = Math.round(sheet.data[at] / 8) * 8;
          pen.putImageData(sheet, 0, 0);
          return canvas.toDataURL('image/webp', wanted);
        },
        [`data:image/png;base64,${png.toString('base64')}`, quality],
      );
      return Buffer.from(address.split(',')[1], 'base64');
    },
    close: () => browser.close(),
  };
}
