/*
 * Acts out a fan's visit to the notices in a browser, once through a link to a single notice and
 * once by scrolling the list to its end. The steps on the page come first; then what the sandbox
 * has recorded, logged events or requests, is compared with a complete list, so that a surplus
 * event or page request fails as well.
 */
import { expect, test } from '../harness';

const NOTICES = '/bff/v3/notices';

test('a link opens a notice over the list, and its pictures can be swiped through', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/notice?id=502' });
  await page.getByRole('heading', { name: 'Thank you for Osaka' }).waitFor();
  await page.getByRole('button', { name: '3/7' }).click();
  const place = page.getByText(/^\d\/7$/);
  await expect.poll(() => place.textContent()).toBe('3/7');
  // On a slow machine the first swipe may come before the pictures do.
  await expect
    .poll(async () => {
      // Each poll makes a whole drag to the left, and more than one may count, so any place after
      // the third is accepted.
      await page.mouse.move(300, 400);
      await page.mouse.down();
      await page.mouse.move(60, 400, { steps: 5 });
      await page.mouse.up();
      return place.textContent();
    })
    .toMatch(/[4-7]\/7/);

  // The first Escape closes only the pictures and leaves the notice open; the second one leads to
  // the list.
  await page.keyboard.press('Escape');
  await page.getByRole('heading', { name: 'Thank you for Osaka' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Mirage in Busan' }).click();
  await page.getByRole('link', { name: 'https://example.com/vellora/busan' }).click();
  await expect
    .poll(() => page.evaluate(() => window.phone.opened))
    .toEqual(['https://example.com/vellora/busan']);
  // The notice from the link comes first and has no origin; the one tapped in the list names its
  // own.
  await expect
    .poll(() => sandbox.logged('VIEW_NOTICE_DETAIL'))
    .toEqual([
      expect.not.objectContaining({ from: expect.anything() }),
      expect.objectContaining({ notice_id: 501, from: 'activity' }),
    ]);
});

test('notices are read on to the last one', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/collect' });
  // A list that a busy start draws long after its answer is read twice.
  await page.getByText(/^\d+ types$/).waitFor();
  await page.evaluate(() => window.phone.open('NoticeListScreen', undefined));
  await page.getByRole('button', { name: 'Mirage in Busan' }).waitFor();

  const answered = async () =>
    (await sandbox.requests(NOTICES)).filter(
      ({ path, status }) => path === NOTICES && status === 200,
    );
  // Each page starts after the notices read so far: 0, 10, 20, then 20 + 3 = 23. The request at 23
  // must be the last, as a fifth entry would never match again.
  const skipped = async () => (await answered()).map(({ query }) => query.skip);
  await page.mouse.move(195, 500);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 600);
      return skipped();
    })
    .toEqual(['0', '10', '20', '23']);
  await page.getByRole('button', { name: 'Vellora is on Tavio' }).waitFor();
});
