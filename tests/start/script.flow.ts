import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from '../harness';

const SCRIPTS = 'build/web/_expo/static/js/web';
const LIMIT_KB = 450;
/** What the largest libraries say in their scripts: the wallet's, that of movements, the animation player. */
const LARGE = ['viem@', '[Reanimated]', 'bodymovin'];

declare global {
  interface Window {
    /** What had been loaded when the first screen had text. */
    startScripts?: { file: string; bytes: number }[];
  }
}

test('the first screen needs little script, and no large library', async ({ page, open }) => {
  await page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      if (!document.getElementById('root')?.textContent) return;
      observer.disconnect();
      window.startScripts = (
        performance.getEntriesByType('resource') as PerformanceResourceTiming[]
      )
        .filter(({ name }) => name.endsWith('.js'))
        .map(({ name, encodedBodySize }) => ({
          file: name.slice(name.lastIndexOf('/') + 1),
          bytes: encodedBodySize,
        }));
    });
    observer.observe(document, { childList: true, subtree: true });
  });
  await open();
  await page.waitForFunction(() => window.startScripts);
  const scripts = (await page.evaluate(() => window.startScripts))!;
  expect(scripts.reduce((sum, { bytes }) => sum + bytes, 0) / 1024).toBeLessThan(LIMIT_KB);

  const largeOnesIn = (files: string[]) => {
    const text = files.map((file) => readFileSync(`${SCRIPTS}/${file}`, 'utf8')).join();
    return LARGE.filter((words) => text.includes(words));
  };
  expect(largeOnesIn(readdirSync(SCRIPTS))).toEqual(LARGE);
  expect(largeOnesIn(scripts.map(({ file }) => file))).toEqual([]);
});
