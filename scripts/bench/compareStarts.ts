import type { Browser } from 'playwright-core';
import { measureStart } from './measureStart';

const RUNS = 11;
const SLOWED_TIMES = 4;

interface Screen {
  name: string;
  url: string;
  /** What stands there when the screen can be used. */
  shows: string;
}

/** A cold start in a browser context of its own, with the CPU slowed. */
async function startOnce(browser: Browser, { url, shows }: Screen) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_TIMES });
  const { readyMs, scripts } = await measureStart(page, url, shows);
  await devtools.send('HeapProfiler.collectGarbage');
  const heap = await devtools.send('Runtime.getHeapUsage');
  await context.close();
  const scriptKb = scripts.reduce((sum, { kb }) => sum + kb, 0);
  return { readyMs, scriptKb, memoryMb: heap.usedSize / 1024 / 1024 };
}

/** Starts the screens in turns, and gives the best of each: whatever else the machine does only adds. */
export async function compareStarts(browser: Browser, screens: Screen[]) {
  const starts = screens.map((): Awaited<ReturnType<typeof startOnce>>[] => []);
  for (let run = 0; run < RUNS; run += 1) {
    for (const [at, screen] of screens.entries()) {
      starts[at]!.push(await startOnce(browser, screen));
    }
  }
  return screens.map(({ name }, at) => {
    const of = (key: 'readyMs' | 'scriptKb' | 'memoryMb') =>
      Math.min(...starts[at]!.map((start) => start[key]));
    const result = { readyMs: of('readyMs'), scriptKb: of('scriptKb') };
    console.log(
      `${name.padEnd(8)} ready ${result.readyMs.toFixed(0)} ms, script ${result.scriptKb.toFixed(0)} KB, memory ${of('memoryMb').toFixed(1)} MB`,
    );
    return result;
  });
}
