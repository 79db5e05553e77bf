import type { Page } from 'playwright-core';

/** How many times slower than this machine all pages run. What limits a duration grows with it. */
export const SLOWNESS = Number(process.env.FLOW_SLOWNESS ?? 1);

/** Lets the page run as on a phone that is so many times slower than this machine. Gives what ends it. */
export async function slowDown(page: Page, times = 4): Promise<() => Promise<void>> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: times });
  return () => devTools.detach();
}
