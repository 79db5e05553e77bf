import type { Page } from 'playwright-core';

const START = { x: 195, y: 200 };

/** Pulls the page's list down from its top, to read it anew. */
export async function pull(page: Page): Promise<void> {
  // After the last turn of the wheel a list scrolls on for a while.
  await page.waitForFunction(({ x, y }) => {
    let element = document.elementFromPoint(x, y);
    while (element && element.scrollTop === 0) element = element.parentElement;
    return !element;
  }, START);
  await page.mouse.move(START.x, START.y);
  await page.mouse.down();
  await page.mouse.move(START.x, START.y + 300, { steps: 10 });
  await page.mouse.up();
}
