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
    close: () => browser.close(),
  };
}
