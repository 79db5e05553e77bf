import type { Browser } from 'playwright-core';
import { hidePrompts } from '../hidePrompts';

const TABS = ['Mimora', 'Collect', 'Room', 'Profile', 'Home'];
const ROUNDS = 6;
/** A phone of the lower middle class beside a developer's machine. */
const SLOWED_TIMES = 4;

/**
 * Milliseconds from the touch of a tab to the frame that shows the change: for each tab the best of several
 * rounds, of which the first opens it.
 */
export async function measureTabChange(browser: Browser, url: string): Promise<number[]> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(hidePrompts);
  await page.goto(`${url}/?as=fan@tavio.test`);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.locator('#launch').waitFor({ state: 'detached' });

  await page.evaluate(() => {
    const presses: number[] = [];
    Object.assign(window, { presses });
    new PerformanceObserver((list) => {
      for (const { name, duration } of list.getEntries()) {
        if (name === 'click') presses.push(duration);
      }
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_TIMES });

  for (let round = 0; round < ROUNDS; round += 1) {
    for (const name of TABS) {
      await page.getByRole('tab', { name }).click();
      await page.waitForTimeout(300);
    }
  }
  const measured = await page.evaluate(() => (window as unknown as { presses: number[] }).presses);
  await page.close();
  return TABS.map((_, tab) =>
    Math.min(...measured.filter((_, press) => press % TABS.length === tab)),
  );
}
