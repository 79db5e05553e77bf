import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { chromium } from 'playwright-core';
import { BuiltApp } from '../sandbox/http/browserBuild';
import { startSandbox } from '../sandbox/server';
import { buildEmptyApp } from './bench/emptyApp.mjs';
import { LIST_SPEED, measureLongList } from './bench/measureLongList';
import { measureStart, type Start } from './bench/measureStart';
import { measureTabChange } from './bench/measureTabChange';
import { chromiumPath } from './chromium.mjs';
import { buildIfStale, WEB_BUILD } from './webBuild.mjs';

/**
 * How the start compares with that of an empty screen, measured in turns in one run, how fast the tabs
 * change, and whether a long list keeps up with the finger. All times are medians.
 */
const RUNS = 7;
const GOAL = { ratio: 1.3, scriptKb: 700, tabChangeMs: 100, blankFrames: 0 };

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? 0;

function medians(starts: Start[]): Start {
  return {
    readyMs: median(starts.map((start) => start.readyMs)),
    scriptKb: median(starts.map((start) => start.scriptKb)),
    memoryMb: median(starts.map((start) => start.memoryMb)),
  };
}

async function serve(folder: string) {
  const app = new BuiltApp(folder, () => '');
  const server = createServer(
    (message, response) =>
      void app.answer(message, response, new URL(message.url ?? '/', 'http://localhost')),
  );
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { url: `http://localhost:${(server.address() as AddressInfo).port}`, server };
}

async function bench() {
  await buildIfStale();
  const empty = await serve(await buildEmptyApp());
  const sandbox = await startSandbox({ port: 0, webBuild: WEB_BUILD });
  const browser = await chromium.launch({ executablePath: chromiumPath() });

  const measured = { empty: [] as Start[], tavio: [] as Start[] };
  for (let run = 0; run < RUNS; run += 1) {
    measured.empty.push(await measureStart(browser, empty.url));
    measured.tavio.push(await measureStart(browser, sandbox.url));
  }
  const tabChanges = await measureTabChange(browser, sandbox.url);
  const list = await measureLongList(browser, sandbox.url);
  await browser.close();
  await sandbox.close();
  empty.server.close();

  const screens = { empty: medians(measured.empty), tavio: medians(measured.tavio) };
  for (const [name, start] of Object.entries(screens)) {
    console.log(
      `${name.padEnd(6)} ready ${start.readyMs.toFixed(0)} ms, script ${start.scriptKb.toFixed(0)} KB, memory ${start.memoryMb.toFixed(1)} MB`,
    );
  }
  const ratio = screens.tavio.readyMs / screens.empty.readyMs;
  const verdict = (met: boolean) => (met ? 'met' : 'missed');
  console.log(
    `${ratio.toFixed(2)} times the empty screen (goal ${GOAL.ratio}: ${verdict(ratio <= GOAL.ratio)})`,
  );
  console.log(
    `script goal ${GOAL.scriptKb} KB: ${verdict(screens.tavio.scriptKb <= GOAL.scriptKb)}`,
  );
  const tabChange = median(tabChanges);
  console.log(
    `tab change ${tabChange.toFixed(0)} ms, slowest ${Math.max(...tabChanges).toFixed(0)} ms (goal ${GOAL.tabChangeMs} ms: ${verdict(tabChange <= GOAL.tabChangeMs)})`,
  );
  console.log(
    `5,000 rows at ${LIST_SPEED} points a second: blank rows in ${list.blankFrames} of ${list.frames} frames (goal ${GOAL.blankFrames}: ${verdict(list.blankFrames <= GOAL.blankFrames)})`,
  );
}

bench().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
