import { existsSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium, type Page } from 'playwright-core';
import ts from 'typescript';
import { chromiumPath } from '../../../scripts/chromium.mjs';
import { fonts } from '../../../scripts/draw/fonts.mjs';

const assets = fileURLToPath(new URL('..', import.meta.url));

/** A card of the spin as the app shows it, for films that pass over into the app's own cards. */
const cardBack = new URL(
  '../../../src/design-system/assets/images/image_spin_card@3x.png',
  import.meta.url,
);

const board =
  `<!doctype html><style>${fonts}</style>` +
  `<img id="card-back" src="data:image/png;base64,${readFileSync(cardBack, 'base64')}">`;

/** Serves the drawing modules to the page, with their types taken off. */
async function serveBoard(page: Page) {
  await page.route('**/*', async (route) => {
    const path = new URL(route.request().url()).pathname;
    if (path === '/') return route.fulfill({ contentType: 'text/html', body: board });
    const file = `${join(assets, path)}.ts`;
    if (!existsSync(file)) return route.fulfill({ status: 404 });
    const { outputText } = ts.transpileModule(await readFile(file, 'utf8'), {
      compilerOptions: { module: ts.ModuleKind.ESNext, target: ts.ScriptTarget.ES2022 },
    });
    return route.fulfill({ contentType: 'text/javascript', body: outputText });
  });
  await page.goto('http://studio.test/');
  // A canvas doesn't wait for fonts or pictures.
  await page.evaluate(() =>
    Promise.all([
      ...[...document.fonts].map((font) => font.load()),
      ...[...document.images].map((image) => image.decode()),
    ]),
  );
}

/** The system's Chromium, on whose canvas everything is drawn. */
export async function openStudio() {
  const browser = await chromium.launch({
    executablePath: chromiumPath(),
    args: ['--disable-gpu', '--disable-background-networking'],
  });
  return {
    async openBoard(): Promise<Page> {
      const page = await browser.newPage();
      await serveBoard(page);
      return page;
    },
    close: () => browser.close(),
  };
}
