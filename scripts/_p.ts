import { chromium } from 'playwright-core';
import { chromiumPath } from './chromium.mjs';
(async () => {
  const b = await chromium.launch({ executablePath: chromiumPath() });
  const p = await b.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
  p.on('pageerror', (e) => console.log('ERR', e.message));
  await p.goto('http://127.0.0.1:18431/gallery?c=Rooms');
  const r = p.getByRole('region', { name: 'A long post' });
  await r.waitFor(); await p.waitForTimeout(2500);
  await r.screenshot({ path: '/tmp/out/cards/long.png' });
  console.log(await p.evaluate(`(() => { const el=[...document.querySelectorAll('[role=region]')].find(n=>n.getAttribute('aria-label')==='A long post');
    const t = [...el.querySelectorAll('*')].find((n) => n.firstChild && n.firstChild.nodeType === 3 && n.textContent.startsWith('Things'));
    const rectsOf = (t) => { const range = document.createRange(); range.selectNodeContents(t); return [...range.getClientRects()].map((q) => [q.left, q.top, q.width, q.height].map(x=>Math.round(x*10)/10).join(' ')); };
    const c = t.cloneNode(true); c.textContent = t.textContent; c.style.webkitLineClamp='none'; c.style.display='block'; t.parentElement.append(c);
    const d = t.cloneNode(true); d.style.webkitLineClamp='none'; d.style.display='block'; t.parentElement.append(d);
    return JSON.stringify({ s: t.textContent, w: t.getBoundingClientRect().width, a: rectsOf(t), b: rectsOf(c), d: rectsOf(d) }, null, 1); })()`));
  await b.close();
})();
