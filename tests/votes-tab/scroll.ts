import type { Page } from 'playwright-core';

/** Turns the mouse's wheel over the page. */
export async function scroll(page: Page, by: number) {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, by);
}
