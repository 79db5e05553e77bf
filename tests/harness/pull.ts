import type { Page } from 'playwright-core';

/** Pulls the page's list down, to read it anew. */
export async function pull(page: Page): Promise<void> {
  await page.mouse.move(195, 200);
  await page.mouse.down();
  await page.mouse.move(195, 500, { steps: 10 });
  await page.mouse.up();
}
