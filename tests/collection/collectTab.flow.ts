/*
 * Exercises the tab that lists a fan's cards: its scroll position, menu, filters, behaviour under
 * failing requests, and a newly received card. Tests begin at the tab by link and wait for the
 * number of types, which tells that the list has been read. `placesOfCards` compares positions
 * before and after a visit, and `menu` finds the button for the features. Faults are set around
 * single steps, so that it is clear which read they hit.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const onCollect = { as: 'fan@tavio.test', link: 'tavio://vellora/collect' };
const SUMMARIES = '/bff/v3/vossel-summaries';

const menu = (page: Page) => page.getByRole('button', { name: 'All Vossel features' }).last();

/** The cards on the screen, and where they stand. */
const placesOfCards = (page: Page) =>
  page
    .getByRole('button', { name: /\d{3}[DP]$/ })
    .evaluateAll((cards) =>
      cards
        .map((card) => ({ name: card.ariaLabel, top: card.getBoundingClientRect().top }))
        .filter(({ top }) => top > 100 && top < 700),
    );

test('a fan finds a card, opens it, and comes back to where they were', async ({ page, open }) => {
  await open({ as: 'collector@tavio.test', link: 'tavio://vellora/collect' });
  await page.getByText('140 types').waitFor();
  // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(195, 400);
  for (let turn = 0; turn < 5; turn += 1) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(150);
  }
  // Lets the scrolling come to rest; positions taken while the list moves could not be met again
  // later.
  await page.waitForTimeout(300);
  // Only cards with a top between 100 and 700 are compared, so those rendered further out may
  // differ without harm.
  const before = await placesOfCards(page);
  // Presses a spot, not a named card: whichever card lies there after scrolling is opened.
  await page.mouse.click(195, 400);
  await page.getByRole('button', { name: 'Go back' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('All Vossel features').waitFor();
  await expect.poll(() => placesOfCards(page)).toEqual(before);
  // With 140 types in the collection, fewer than 100 buttons show that the list doesn't keep all
  // its cards in the page.
  expect(await page.getByRole('button', { name: /\d{3}[DP]$/ }).count()).toBeLessThan(100);
});

test('the menu tells what it is for until it is used, and closes by the back key', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onCollect);
  const explanation = page.getByText('Enjoy the Proof Shot');
  await explanation.waitFor();
  await menu(page).click();
  await explanation.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Lenticular' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Lenticular' }).waitFor({ state: 'hidden' });

  // It covers the app bar, where a press would open something else.
  await menu(page).click();
  const { x, y } = (await page.getByRole('button', { name: 'QR' }).boundingBox())!;
  // A press by coordinates goes to whatever is on top. A locator's click would wait for the
  // covered button to become reachable.
  await page.mouse.click(x + 10, y + 10);
  await page.getByRole('button', { name: 'Lenticular' }).waitFor({ state: 'hidden' });

  await menu(page).click();
  await page.getByRole('button', { name: 'Proof Shot' }).click();
  await expect.poll(() => sandbox.logged('CLICK_PROOFSHOTS')).toHaveLength(1);
  // The menu was opened three times, once for each way of closing it. The empty QR log below shows
  // that the press on the app bar went to the menu.
  expect(await sandbox.logged('CLICK_COLLECT_ACTIONLIST')).toHaveLength(3);
  expect(await sandbox.logged('CLICK_QRSCAN')).toEqual([]);
});

test('a filter shows its cards from the top, and another artist’s cards come without it', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onCollect);
  await page.getByText('43 types').waitFor();
  await page.getByRole('button', { name: 'Class' }).click();
  await page.getByRole('button', { name: 'Motion' }).click();
  // The delay makes the time without a count long enough to be seen; otherwise the next line could
  // miss it.
  await sandbox.fault({ path: SUMMARIES, delayMs: 1500 });
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.getByText(/^\d+ types$/).waitFor({ state: 'detached' });
  await sandbox.endFaults();
  await page.getByText('3 types', { exact: true }).waitFor();

  await page.evaluate(() => window.phone.openLink('tavio://ondrel/collect'));
  await page.getByText('20 types').waitFor();
  // Each request becomes its artist and class, with nothing after the space when no class is set.
  // The set drops repeats but keeps the order of first appearance, so "ondrel " at the end shows
  // that Motion wasn't carried over.
  const asked = (await sandbox.requests(SUMMARIES)).map(
    ({ query }) => `${query.artistId} ${query['class[]'] ?? ''}`,
  );
  expect([...new Set(asked)]).toEqual(['vellora ', 'vellora Motion', 'ondrel ']);
});

test('cards that can’t be read leave the filters as they are, and can be tried again', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onCollect);
  await page.getByText('43 types').waitFor();
  // Comes after the first read, so the cards were there once and only the filtered read fails.
  await sandbox.fault({ path: SUMMARIES, status: 400 });
  await page.getByRole('button', { name: 'Class' }).click();
  await page.getByRole('button', { name: 'Motion' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.getByText('A temporary problem').waitFor();
  await page.getByRole('button', { name: 'Motion' }).waitFor();

  await sandbox.endFaults();
  await page.getByRole('button', { name: 'Try again' }).click();
  // The same count as the Motion filter gives in the test before, so the retry asked with the
  // filter still set.
  await page.getByText('3 types', { exact: true }).waitFor();
});

test('without the side requests the cards are there all the same, and their pictures once they can be read', async ({
  page,
  open,
  sandbox,
}) => {
  const pictures = '**/assets/cards/*-small.webp';
  await page.route(pictures, (route) => route.abort());
  await sandbox.fault({ path: '/bff/v3/event-rewards', status: 400 });
  await sandbox.fault({ path: '/bff/v3/spin', status: 400 });
  await sandbox.fault({ path: '/services/remote-config', status: 503 });
  await open(onCollect);
  await page.getByText('43 types').waitFor();
  expect(await page.getByText('reward', { exact: false }).count()).toBe(0);

  // A picture that could not be loaded has a natural width of 0, so only those really read are
  // counted.
  const countPictures = () =>
    page
      .locator('img[src$="-small.webp"]')
      .evaluateAll((images: HTMLImageElement[]) => images.filter((i) => i.naturalWidth > 0).length);
  expect(await countPictures()).toBe(0);
  await page.unroute(pictures);
  // The page isn't reloaded after the route is lifted, so the app has to ask for the pictures
  // again by itself.
  await expect.poll(countPictures).toBeGreaterThan(5);
});

test('a card that somebody has sent, and that was looked at, is wherever cards are listed', async ({
  page,
  open,
  sandbox,
}) => {
  const openHistory = async () => {
    await page.evaluate(() => window.phone.openLink('tavio://vellora/activity'));
    await page.getByRole('button', { name: 'History', exact: true }).click();
  };
  await open(onCollect);
  await page.getByText('43 types').waitFor();
  await openHistory();
  await page.getByRole('tab', { name: 'Vossel' }).waitFor();
  const card = page.getByText('Yorune 202D');
  // Reading the history before the gift matters: the app has then already seen it without the card
  // and must bring it up to date later.
  expect(await card.count()).toBe(0);
  await page.evaluate(() => window.phone.back());

  const gift = { to: 'fan@tavio.test', collectionId: 'vellora-mirage01-yorune-202d' };
  const { tokenIds } = await sandbox.control<{ tokenIds: number[] }>('POST', 'cards', gift);
  await page.evaluate((id) => window.phone.open('Detail', { tokenId: id }), tokenIds[0]!);
  await page.getByRole('button', { name: 'Send' }).waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://vellora/collect'));
  // One more than the 43 at the start: the collection of the given card is new to this fan.
  await page.getByText('44 types').waitFor();
  await openHistory();
  await card.waitFor();
  // The pattern accepts both kinds of entry, so the check below really tells which of them stands
  // first.
  const newest = page.getByText(/^Vossel (received|purchased)$/).first();
  expect(await newest.textContent()).toBe('Vossel received');
});
