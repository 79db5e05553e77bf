import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium, type Page } from 'playwright-core';
import ts from 'typescript';
import { chromiumPath } from '../../../scripts/chromium.mjs';

const assets = fileURLToPath(new URL('..', import.meta.url));

/** Serves the drawing modules to the page, with their types taken off. */
async function serveBoard(page: Page) {
  await page.route('**/*', async (route) => {
    const path = new URL(route.request().url()).pathname;
    if (path === '/') return route.fulfill({ contentType: 'text/html', body: '<!doctype html>' });
    const file = `${join(assets, path)}.ts`;
    if (!existsSync(file)) return route.fulfill({ status: 404 });
    const { outputText } = ts.transpileModule(await readFile(file, 'utf8'), {
      compilerOptions: { module: ts.ModuleKind.ESNext, target: ts.ScriptTarget.ES2022 },
    });
    return route.fulfill({ contentType: 'text/javascript', body: outputText });
  });
  await page.goto('http://studio.test/');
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
