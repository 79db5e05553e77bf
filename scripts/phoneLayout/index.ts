import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';

const PROJECT = fileURLToPath(new URL('../..', import.meta.url));
const FOLDER = '/phone-layout/';

/**
 * Phones lay out screens with an engine of their own, and some styles that fill a box in a browser leave
 * it empty there. This lays out the page as a phone would, and tells which boxes come out otherwise.
 */
export async function comparePhoneLayout(page: Page): Promise<string[]> {
  const files = `**${FOLDER}**`;
  await page.route(files, async (route) => {
    const path = new URL(route.request().url()).pathname.slice(FOLDER.length);
    const body = await readFile(`${PROJECT}${path}`, 'utf8');
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  const script = `import('${FOLDER}scripts/phoneLayout/compare.js').then(({ compare }) => compare())`;
  const differences = await page.evaluate<string[]>(script);
  await page.unroute(files);
  return differences;
}
