import { chromium } from 'playwright-core';
import { chromiumPath } from './chromium.mjs';
(async () => {
  const b = await chromium.launch({ executablePath: chromiumPath() });
  const p = await b.newPage({ viewport: { width: 390, height: 3800 }, deviceScaleFactor: 2 });
  p.on('pageerror', (e) => console.log('ERR', e.message));
  await p.goto('http://127.0.0.1:18431/gallery?c=Rooms&as=fan@tavio.test');
  await p.getByRole('region', { name: 'A long post' }).waitFor(); await p.waitForTimeout(3000);
  let i = 0;
  for (const r of await p.getByRole('region').all()) await r.screenshot({ path: `/tmp/out/cards/r${i++}.png` });
  await b.close();
})();
