import type { Page } from 'playwright-core';

export interface Start {
  /** From navigation until the element stands there, beneath the launch picture, in ms. */
  readyMs: number;
  /** What had arrived by then, in KB as it was sent. */
  scripts: { file: string; kb: number }[];
}

declare global {
  interface Window {
    readyAt?: number;
  }
}

/** Opens an address in an empty page, and looks when the element that the selector names is there. */
export async function measureStart(page: Page, url: string, selector: string): Promise<Start> {
  await page.addInitScript((wanted) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(wanted)) return;
      window.readyAt = performance.now();
      observer.disconnect();
      console.debug('ready');
    });
    observer.observe(document, { childList: true, subtree: true });
  }, selector);

  // The page tells it by itself: each question to a page that is starting would slow the start.
  const ready = page.waitForEvent('console', (message) => message.text() === 'ready');
  await page.goto(url);
  await ready;
  return page.evaluate(() => {
    const readyMs = window.readyAt!;
    const scripts = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter((entry) => entry.name.endsWith('.js') && entry.responseEnd <= readyMs)
      .map(({ name, encodedBodySize }) => ({
        file: name.slice(name.lastIndexOf('/') + 1),
        kb: encodedBodySize / 1024,
      }));
    return { readyMs, scripts };
  });
}
