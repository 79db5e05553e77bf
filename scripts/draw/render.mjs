import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { chromiumPath } from '../chromium.mjs';

const designSystem = fileURLToPath(new URL('../../src/design-system/', import.meta.url));
export const assets = join(designSystem, 'assets/');
export const source = join(assets, 'source');

/** The gradients and motifs that all pictures share. */
export const parts = (await readFile(join(source, 'parts.svg'), 'utf8')).match(
  /<defs>[\s\S]*<\/defs>/,
)[0];

const fontFile = async (family, weight, file) => {
  const data = await readFile(join(designSystem, 'fonts/android', file), 'base64');
  return `@font-face { font-family: ${family}; font-weight: ${weight}; src: url(data:font/ttf;base64,${data}) }`;
};
const fonts = await Promise.all([
  fontFile('Pretendard', 500, 'text-medium.ttf'),
  fontFile('Pretendard', 600, 'text-semibold.ttf'),
  fontFile('Unbounded', 800, 'wide-extrabold.ttf'),
]);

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
      const letters = svg.includes('<text') ? fonts.join('') : '';
      await page.setContent(
        `<style>${letters} body { margin: 0 } svg { display: block }</style>${drawing}`,
      );
      await page.evaluate(() => document.fonts.ready);
      return page.screenshot({ omitBackground: true });
    },
    close: () => browser.close(),
  };
}
