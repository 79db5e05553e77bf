import type { Browser } from 'playwright-core';

export interface Start {
  /** From navigation until the first screen has text, beneath the launch screen, in ms. */
  readyMs: number;
  /** Script that had arrived by then, compressed, in KB. */
  scriptKb: number;
  /** Script memory after a collection, in MB. */
  memoryMb: number;
}

const SLOWED = 4;

declare global {
  interface Window {
    readyAt?: number;
  }
}

/** One cold start in a browser context of its own, with the CPU slowed. */
export async function measureStart(browser: Browser, url: string): Promise<Start> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      if (!document.getElementById('root')?.textContent) return;
      window.readyAt = performance.now();
      observer.disconnect();
      console.debug('ready');
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
  });

  // The page tells it by itself: each question to a page that is starting would slow the start.
  const ready = page.waitForEvent('console', (message) => message.text() === 'ready');
  await page.goto(url);
  await ready;
  const { readyMs, scriptKb } = await page.evaluate(() => {
    const ready = window.readyAt ?? 0;
    const scripts = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter((entry) => entry.name.endsWith('.js') && entry.responseEnd <= ready)
      .reduce((sum, entry) => sum + entry.encodedBodySize, 0);
    return { readyMs: ready, scriptKb: scripts / 1024 };
  });
  await devtools.send('HeapProfiler.collectGarbage');
  const heap = await devtools.send('Runtime.getHeapUsage');
  await context.close();
  return { readyMs, scriptKb, memoryMb: heap.usedSize / 1024 / 1024 };
}
