/*
 * Checks the news on the main page: the order of its parts, how it loads when a service is slow or
 * fails, pulling to refresh, and the cards that turn. Faults are set in the sandbox before the
 * page opens when the first load is to suffer, and afterwards when just the refresh is. The
 * results are read from positions on the screen, from the requests the sandbox received and from
 * the events it logged.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { pull } from '../harness/pull';
import { SLOWNESS } from '../harness/slowDown';

const NEWS = '/bff/v3/news';
const NOTICES = '/bff/v3/notices/main-banners';
const CHALLENGES = '/bff/v3/challenges';

const card = (page: Page, text: string) => page.getByRole('link').filter({ hasText: text });
const button = (page: Page, name: string) => page.getByRole('button', { name });

/** From the top of the page down. */
async function tops(page: Page, ...names: string[]) {
  // `Promise.all` keeps the order of the names, whichever box is found first. A text that is not
  // visible has no box and makes the next line fail.
  const boxes = await Promise.all(names.map((name) => page.getByText(name).first().boundingBox()));
  return boxes.map((box) => box!.y);
}

test('banners stand above notices and these above the lists, whatever order the server sends', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  await page.getByText('Soundcheck is done').waitFor();
  const places = await tops(
    page,
    'Get a Daily Vossel',
    'Get a random Vossel',
    'Bring a letter',
    'Mirage in Busan',
    'Soundcheck is done',
    'One song on the roof',
  );
  // Sorts a copy, as `sort` changes the array it is called on. Places such as 120, 340, 300 would
  // differ from their sorted copy and fail.
  expect(places).toEqual([...places].sort((a, b) => a - b));

  await button(page, '1 / 1').click();
  await page.keyboard.press('Escape');
  await card(page, 'One song on the roof').click();
  await expect
    .poll(() => sandbox.logged(/^CLICK_(FEED|EXCLUSIVE)/))
    .toMatchObject([
      { event: 'CLICK_FEED_CONTENT', feed_id: 301, from: 'main' },
      { event: 'CLICK_EXCLUSIVE_CONTENT', from: 'main' },
    ]);
  expect(await sandbox.logged('VIEW_MAIN')).toHaveLength(1);
});

test.for([
  ['fail', { status: 500 }],
  ['never come', { hang: true }],
] as const)(
  'the page asks for everything at once, and goes on when the challenges %s',
  async ([, disturbance], { page, open, sandbox }) => {
    // With `exact` the delay strikes this one path and spares those that begin with it.
    await sandbox.fault({ path: NEWS, exact: true, delayMs: 1500 });
    await sandbox.fault({ path: CHALLENGES, ...disturbance });
    await open({ as: 'fan@tavio.test' });
    const paths = async () => (await sandbox.requests('/bff')).map(({ path }) => path);
    // The order does not matter and other requests may be among them. As the news is held back for
    // 1.5 seconds, the others cannot have waited for it.
    await expect.poll(paths).toEqual(expect.arrayContaining([NEWS, NOTICES, CHALLENGES]));
    expect(await page.getByText('Mirage in Busan').count()).toBe(0);

    // Challenges that never answer must not hold up the page for good, so the limit leaves it time
    // to go on without them.
    await page.getByText('Mirage in Busan').waitFor({ timeout: 8000 * SLOWNESS });
    await button(page, 'Get a Daily Vossel').waitFor();
    expect(await button(page, 'Get a random Vossel').count()).toBe(0);
  },
);

test('a pull that fails leaves the news', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test' });
  await card(page, 'Bring a letter').waitFor();

  await sandbox.fault({ path: '/bff/', status: 400 });
  await pull(page);
  // Seeing the bar come and go shows that the refresh ran to its end, so the card below has
  // outlived the failure.
  await page.getByRole('progressbar').waitFor();
  await page.getByRole('progressbar').waitFor({ state: 'hidden' });
  await card(page, 'Bring a letter').waitFor();
});

test('the cards turn by themselves and by hand, and a drag opens none', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  // Returns a function that `expect.poll` can call again and again. A card counts as shown when
  // its left edge rounds to 16: 15.6 passes, while one waiting at the side does not.
  const isShown = (text: string) => async () => {
    const box = await card(page, text).first().boundingBox();
    return box !== null && Math.round(box.x) === 16;
  };
  await expect.poll(isShown('Bring a letter')).toBe(true);
  // Nothing was touched since the first card was seen, so the cards have turned by themselves.
  await expect.poll(isShown('“Tide” is out')).toBe(true);

  const box = (await card(page, '“Tide” is out').first().boundingBox())!;
  const y = box.y + box.height / 2;
  await page.mouse.move(320, y);
  await page.mouse.down();
  // Pulls 280 pixels to the left in eight moves of 35, since a single jump would look less like a
  // drag.
  await page.mouse.move(40, y, { steps: 8 });
  await page.mouse.up();
  await expect.poll(isShown('Cards that glow')).toBe(true);
  // Letting go of the mouse over a link could count as a click, and here it must not.
  expect(await sandbox.logged('CLICK_BANNER')).toEqual([]);

  await card(page, 'Cards that glow').first().click();
  await expect
    .poll(() => sandbox.logged('CLICK_BANNER'))
    .toMatchObject([{ banner_id: 702, type: 'promotion' }]);
  // Its link leads to the shop.
  await card(page, 'Cards that glow').first().waitFor({ state: 'hidden' });
});
