import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { startSandbox } from '../sandbox/server';
import { hidePrompts } from './hidePrompts';
import { chromiumPath } from './chromium.mjs';
import { comparePhoneLayout } from './phoneLayout';
import { buildIfStale, WEB_BUILD } from './webBuild.mjs';

/**
 * Saves a picture of any screen:
 *   npm run look -- "tavio://collect" out.png --as fan@tavio.test --lang ko --width 360
 * An address that begins with "/" is a page of the build, such as "/gallery". A page that no link
 * reaches opens by its route: --open Detail --params '{"tokenId": 10010}'
 * It also tells what a phone, whose layout engine is another, would draw in other sizes.
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string' },
    lang: { type: 'string' },
    open: { type: 'string' },
    params: { type: 'string', default: '{}' },
    width: { type: 'string', default: '390' },
    height: { type: 'string', default: '844' },
    wait: { type: 'string', default: '600' },
  },
});

async function look(target = '', file = 'look.png') {
  await buildIfStale();
  const sandbox = await startSandbox({ port: 0, webBuild: WEB_BUILD });
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  const page = await browser.newPage({
    viewport: { width: Number(values.width), height: Number(values.height) },
    deviceScaleFactor: 2,
  });
  page.on('pageerror', (error) => console.error(error.message));
  await page.addInitScript(hidePrompts);

  const isPage = target.startsWith('/');
  const address = new URL(isPage ? target : '/', sandbox.url);
  if (target && !isPage) address.searchParams.set('link', target);
  if (values.as) address.searchParams.set('as', values.as);
  if (values.lang) address.searchParams.set('lang', values.lang);
  await page.goto(address.href);
  if (!isPage) await page.locator('#launch').waitFor({ state: 'detached' });
  if (values.open) {
    const wanted = [values.open, JSON.parse(values.params) as object] as const;
    await page.evaluate(([route, params]) => window.phone.open(route, params), wanted);
  }
  await page.waitForTimeout(Number(values.wait));
  await page.screenshot({ path: file });
  console.log(file);
  const differences = await comparePhoneLayout(page).catch((error: Error) => [error.message]);
  if (differences.length > 0) console.log('Other sizes on a phone:', differences.slice(0, 10));

  await browser.close();
  await sandbox.close();
}

look(...positionals).catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
