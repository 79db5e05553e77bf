import { chromium } from 'playwright-core';
import { chromiumPath } from './chromium.mjs';
(async () => {
  const b = await chromium.launch({ executablePath: chromiumPath() });
  const p = await b.newPage({ viewport: { width: 390, height: 3800 }, deviceScaleFactor: 2 });
  p.on('pageerror', (e) => console.log('ERR', e.message));
  await p.goto('http://127.0.0.1:18431/gallery?c=Rooms&as=fan@tavio.test');
  const r = p.getByRole('region', { name: 'A long post' });
  await r.waitFor(); await p.waitForTimeout(2500);
  await r.screenshot({ path: '/tmp/out/cards/long.png' });
  console.log(await r.evaluate((el) => {
    const t = [...el.querySelectorAll('*')].find((n) => n.childNodes.length >= 1 && n.firstChild!.nodeType === 3 && n.textContent!.startsWith('Things'))!;
    const node = t.firstChild!; const s = t.textContent!; const out: any = { n: t.childNodes.length, ws: getComputedStyle(t).whiteSpace, s };
    const range = document.createRange(); range.setStart(node, 0); range.setEnd(node, (node as Text).length);
    out.rects = [...range.getClientRects()].map((q) => [q.left, q.top, q.width, q.height]);
    return JSON.stringify(out);
  }));
  await b.close();
})();
