import type { Page } from 'playwright-core';

/** Turns the mouse's wheel over the page, once nothing lies above it. */
export async function scroll(page: Page, by: number) {
  await page.locator('#launch').waitFor({ state: 'detached' });
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, by);
}
