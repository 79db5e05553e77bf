/*
 * Checks which pages get answers from the app while the top-loader's frame is open. openPages
 * serves made-up pages that carry the ASKING script, which posts requests to the frames above and
 * records every message in heard. frameAt finds such a page once it has loaded, and answersTo lets
 * it ask and returns what it heard. The tests then move the top-loader's frame to other addresses
 * and expect silence there, with one answered request as proof that the asking itself works.
 */
import type { Frame, Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const PAGE = '/web/vossel/toploader';

/** Asks whoever is around for everything, and keeps what it hears. */
const ASKING = `
  <script>
    const heard = [];
    for (const target of [window, document]) target.addEventListener('message', ({ data }) => heard.push(data));
    function ask(...methods) {
      for (const listener of new Set([parent, top])) {
        for (const method of methods) listener.postMessage(JSON.stringify({ method }), '*');
      }
    }
  </script>`;

/** Puts pages at these addresses, and opens the top-loader with the first of them. */
async function openPages(page: Page, sandbox: TestSandbox, pages: Record<string, string>) {
  // An absolute address ignores the base, and a path is resolved against the sandbox. Matching is
  // by prefix, so the body given for PAGE is also served at PAGE followed by "/inner", which the
  // first test relies on for its nested frame.
  for (const [address, body] of Object.entries(pages)) {
    await page.route(
      (url) => url.href.startsWith(new URL(address, sandbox.url).href),
      (route) =>
        route.fulfill({ contentType: 'text/html', body: `<!doctype html>${ASKING}${body}` }),
    );
  }
  // The routes have to be in place by now, since opening the screen loads the page.
  await page.evaluate(() => window.phone.open('TopLoaderScreen', { tokenId: 10003 }));
}

async function frameAt(page: Page, address: string): Promise<Frame> {
  // Takes the first frame whose address begins this way, so a short address can also match a
  // longer one. A frame that is still on its way elsewhere isn't found until it has arrived.
  const find = () => page.frames().find((frame) => frame.url().startsWith(address));
  await expect.poll(find).toBeDefined();
  const frame = find()!;
  await frame.waitForFunction('document.readyState === "complete"');
  return frame;
}

/** What the page in this frame has heard some time after it asked. */
async function answersTo(frame: Frame): Promise<unknown[]> {
  await frame.evaluate(`ask('getUserInfo', 'getCurrentArtistV2', 'backToToploaderSelectPage')`);
  // Silence can't be waited for, so the frame gets half a second in which an answer could come.
  await frame.waitForTimeout(500);
  return frame.evaluate<unknown[]>('heard');
}

test('pages of other sites, frames and pages beside the web site neither hear nor do anything', async ({
  page,
  open,
  sandbox,
}) => {
  // For a browser, these are two sites.
  const elsewhere = sandbox.url.replace('localhost', '127.0.0.1');
  await open({ as: 'fan@tavio.test' });
  await openPages(page, sandbox, {
    [PAGE]: `<iframe src="${elsewhere}/inner"></iframe><a href="${elsewhere}/outer">Win a card</a>`,
    [`${elsewhere}/inner`]: '',
    [`${elsewhere}/outer`]: `<iframe src="${sandbox.url}${PAGE}/inner"></iframe>`,
    '/beside': '',
  });
  // The frame object outlives navigation, so own stays usable below while its address changes.
  const own = await frameAt(page, `${sandbox.url}${PAGE}`);
  expect(await answersTo(await frameAt(page, `${elsewhere}/inner`))).toEqual([]);

  // The top-loader's own page does get an answer. Without this step, the empty lists would also
  // pass if the app answered nobody.
  await own.evaluate(`ask('getCurrentArtistV2')`);
  const artist = { artist: 'vellora', category: 'A', wasReleased: true };
  await expect.poll(() => own.evaluate('heard.map(JSON.parse)')).toContainEqual(artist);

  await own.evaluate(`location.href = '/beside'`);
  expect(await answersTo(await frameAt(page, `${sandbox.url}/beside`))).toEqual([]);

  await own.evaluate(`location.href = '${elsewhere}/outer'`);
  expect(await answersTo(await frameAt(page, `${elsewhere}/outer`))).toEqual([]);
  // This page has the web site's own address but sits inside a page of the other site, so its
  // parent isn't the app, although top still is.
  expect(await answersTo(await frameAt(page, `${sandbox.url}${PAGE}/inner`))).toEqual([]);
  // Counts iframes in the app's document, not nested ones. The screen is still open, although
  // every page that answersTo asked also sent backToToploaderSelectPage.
  expect(await page.locator('iframe').count()).toBe(1);
});

test('an answer that is due after the fan has followed a link to another site is dropped', async ({
  page,
  open,
  sandbox,
}) => {
  const elsewhere = sandbox.url.replace('localhost', '127.0.0.1');
  await open({ as: 'fan@tavio.test' });
  await openPages(page, sandbox, { [PAGE]: '', [elsewhere]: '' });
  const own = await frameAt(page, `${sandbox.url}${PAGE}`);

  // What the app knows about the fan is old, so it asks the server before it answers.
  await page.evaluate(() => {
    // Moves the app's clock ten minutes ahead and lets it run on from there. The iframe has a Date
    // of its own and isn't touched.
    const now = Date.now;
    Date.now = () => now() + 600_000;
  });
  const asked = async () => (await sandbox.requests('/bff/v3/users/me')).length;
  const before = await asked();
  await sandbox.fault({ path: '/bff/v3/users/me', delayMs: 1000, times: 1 });
  await own.evaluate(`ask('getUserInfo')`);
  // The request must have reached the server before the frame leaves; otherwise there would be no
  // late answer to drop.
  await expect.poll(asked).toBe(before + 1);
  await own.evaluate(`location.href = '${elsewhere}'`);
  const other = await frameAt(page, elsewhere);
  // The answer is held back for 1000 ms, so 1500 ms is long enough for it to turn up here if it
  // were passed on.
  await other.waitForTimeout(1500);
  expect(await other.evaluate('heard')).toEqual([]);
});
