/*
 * Walks through the screens on which cards are chosen: two for a pair, a partner for a given card,
 * one for the camera, and a copy within a collection. `openPage` opens a screen by its route, and
 * `button`, `copies` and `title` find things by their exact accessible names. Cards given
 * beforehand decide the path, since a collection with several copies asks for one of them and a
 * single copy doesn't. The tests then check marks, requests and events, which follow the order of
 * the presses.
 */
import type { Page } from 'playwright-core';
import type { VosselSummariesRes } from '@/domain/cards';
import { giveCard } from '../card-detail/cards';
import { expect, test } from '../harness';
import { hear } from '../harness/hear';

const CARDS = '/bff/v3/vossel-summaries';
const PAIRS = '/bff/v3/lenticulars';

/** Two collections that the fan doesn't have at first. */
const YORUNE = { name: 'Yorune 301D', collectionId: 'vellora-aurora01-yorune-301d' };
const SENOA = { name: 'Senoa 201D', collectionId: 'vellora-aurora01-senoa-201d' };

/** Opens a page above the tabs or above the last one. */
async function openPage(page: Page, route: string, params: object = {}) {
  // Waits until the app has its tabs before a route is opened. `includeHidden` and `attached` let
  // the tab count even while another page covers it.
  await page
    .getByRole('tab', { name: 'Home', includeHidden: true })
    .first()
    .waitFor({ state: 'attached' });
  // `evaluate` hands over a single argument, so route and parameters travel as one pair; `as
  // const` keeps their separate types.
  await page.evaluate(([name, given]) => window.phone.open(name, given), [route, params] as const);
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Copies are named by a number sign and digits alone, such as "#12", which keeps the cards of the
 * list out.
 */
const copies = (page: Page) => page.getByRole('button', { name: /^#\d+$/ });
const title = (page: Page, text: string) => page.getByRole('heading', { name: text, exact: true });

test('two cards are chosen for a pair, one of them by its copy', async ({
  page,
  open,
  sandbox,
}) => {
  // Given before the second copy, and expected in the request as the one that
  // `copies(page).last()` picks: the older copy stands last.
  const older = await giveCard(sandbox, YORUNE);
  await giveCard(sandbox, YORUNE);
  const single = await giveCard(sandbox, SENOA);
  await open({ as: 'fan@tavio.test' });
  await openPage(page, 'MultipleLenticularCollectionSelectScreen');

  await button(page, YORUNE.name).click();
  // The double click must count as one choice: the title says 1/2, and the events below hold one
  // serial click for this visit.
  await copies(page).last().dblclick();
  await title(page, 'Select Vossel (1/2)').waitFor();
  // There is only one copy of this card, so it is taken at once, and no serial event is logged for
  // it.
  await button(page, SENOA.name).click();
  await title(page, 'Select Vossel (2/2)').waitFor();
  await button(page, 'Tovelle 401D').click();
  await hear(page, 'You can select up to two Vossels');

  // Whoever is left becomes the first.
  await button(page, YORUNE.name).click();
  await title(page, 'Select Vossel (1/2)').waitFor();
  await button(page, SENOA.name).getByText('1', { exact: true }).waitFor();
  await button(page, YORUNE.name).click();
  await copies(page).last().click();
  await title(page, 'Select Vossel (2/2)').waitFor();

  await button(page, 'Apply').click();
  await button(page, 'Select again').click();
  await button(page, 'Clear').waitFor();
  await button(page, 'Apply').click();
  await button(page, 'Select again').waitFor();
  // The preview lies above the selection, which has an "Apply" of its own; `last` takes the upper
  // one.
  await button(page, 'Apply').last().click();
  await page.getByText('Lenticular effect is applied!').waitFor();
  const sent = (await sandbox.requests(PAIRS)).map(({ body }) => body);
  // Yorune was chosen first, but Senoa moved up when Yorune was taken out, so Senoa's card leads
  // the pair.
  expect(sent).toEqual([{ pairATokenId: single, pairBTokenId: older }]);

  const serial = { from: 'lenticular', vossel_collectionNo: '301D' };
  const pair = { vossel_collectionNo: '201D', next_vossel_collectionNo: '301D' };
  // The pattern leaves out the preview's own "Apply". The two CTA events come from the two presses
  // on the selection, before and after "Select again".
  await expect
    .poll(() => sandbox.logged(/VOSSEL_SELECT/))
    .toMatchObject([
      { event: 'VIEW_LENTICULAR_VOSSEL_SELECT' },
      { event: 'VIEW_VOSSEL_SELECT_SERIAL', ...serial },
      { event: 'CLICK_VOSSEL_SELECT_SERIAL', ...serial },
      { event: 'VIEW_VOSSEL_SELECT_SERIAL', ...serial },
      { event: 'CLICK_VOSSEL_SELECT_SERIAL', ...serial },
      { event: 'CLICK_LENTICULAR_VOSSEL_SELECT_CTA', ...pair },
      { event: 'CLICK_LENTICULAR_VOSSEL_SELECT_CTA', ...pair },
    ]);
});

test('cards that could not be read come back as they were filtered', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  await openPage(page, 'MultipleLenticularCollectionSelectScreen');
  await button(page, 'Artist').click();
  await page.getByRole('checkbox', { name: 'Ilvane' }).click();
  // Set only once the unfiltered cards have been asked for and the filter is chosen, so that it
  // hits the filtered read.
  await sandbox.fault({ path: CARDS, status: 400 });
  await button(page, 'Apply').last().click();
  const retry = button(page, 'Refresh');
  await retry.waitFor();
  await sandbox.endFaults();
  await retry.click();
  await button(page, 'Ilvane 101D').first().waitFor();
  // This card is listed without a filter, as the first test shows. Its absence means that the
  // retry kept the artist.
  expect(await button(page, 'Tovelle 401D').count()).toBe(0);
});

test('a card finds its partner behind a page of paired ones, and a later choice begins at the last', async ({
  page,
  open,
  sandbox,
}) => {
  const tokenId = await giveCard(sandbox, YORUNE);
  await giveCard(sandbox, SENOA);
  await giveCard(sandbox, SENOA);
  // Fetches the real first page and gives every card but Senoa's a pair, so that this page has
  // hardly a partner to offer. Ilvane's card then has to be reached all the same.
  await page.route(`**${CARDS}?*page=1&*`, async (route) => {
    const response = await route.fetch();
    const first: VosselSummariesRes = await response.json();
    for (const { collection, vossels } of first.collections)
      if (collection.collectionId !== SENOA.collectionId)
        for (const { inventory } of vossels) inventory.lenticularPairTokenId = 1;
    await route.fulfill({ response, json: first });
  });
  await open({ as: 'fan@tavio.test' });
  const baseVossel = { vosselId: tokenId, collectionId: YORUNE.collectionId };
  await openPage(page, 'DetailLenticularCollectionSelectScreen', { baseVossel });
  await button(page, 'Ilvane 101D').waitFor();
  await button(page, SENOA.name).click();
  // Read before the click, because the copies are gone afterwards; it is compared with the marked
  // copy at the end.
  const serial = await copies(page).last().getAttribute('aria-label');
  await copies(page).last().click();

  // The copies have made way for the preview; on the next visit the last choice is marked.
  await button(page, 'Select again').click();
  await title(page, 'Select Vossel').waitFor();
  expect(await button(page, YORUNE.name).count()).toBe(0);
  // `and` asks for both the name and the mark on one element, so the click itself proves that the
  // last choice is marked.
  await button(page, SENOA.name).and(page.locator('[aria-selected=true]')).click();
  const marked = copies(page).and(page.locator('[aria-selected=true]'));
  expect(await marked.getAttribute('aria-label')).toBe(serial);
});

test('the camera shows the card that was chosen for it, and next time it is marked', async ({
  page,
  open,
  sandbox,
}) => {
  const SEEN = 'kv.IS_ETIQUETTE_SHOT_TOOLTIP_SEEN';
  // Runs before the page's own scripts, so the tooltip already counts as seen when the app starts.
  await page.addInitScript((key) => localStorage.setItem(key, 'true'), SEEN);
  await open({ as: 'fan@tavio.test' });
  await openPage(page, 'EtiquetteCameraScreen');
  // The camera's card and the one to choose have the same name.
  const card = button(page, 'Senoa 102D');
  const choosing = title(page, 'Select Vossel');
  const closed = { state: 'hidden' } as const;

  await page.getByText('Select Vossel').click();
  await choosing.waitFor();
  await card.click();
  // The chosen card on the camera has the same name as the one in the list. Without this wait the
  // next click could land on the list while it closes.
  await choosing.waitFor(closed);
  await card.click();
  await card.and(page.locator('[aria-selected=true]')).waitFor();
  // Of the ways back only the app bar's is an event.
  await page.keyboard.press('Escape');
  await choosing.waitFor(closed);
  await card.click();
  await choosing.waitFor();
  await button(page, 'Go back').click();
  await choosing.waitFor(closed);

  const from = 'proofshots';
  // Three openings give three views. Escape ended the second visit without an event, so only the
  // first choice and the app bar's way back stand between and after them.
  await expect
    .poll(() => sandbox.logged(/SINGLE/))
    .toMatchObject([
      { event: 'VIEW_SINGLE_VOSSEL_SELECT', from },
      { event: 'CLICK_SINGLE_VOSSEL_SELECT', from, vossel_member: 'Senoa', isduplicate: true },
      { event: 'VIEW_SINGLE_VOSSEL_SELECT', from },
      { event: 'VIEW_SINGLE_VOSSEL_SELECT', from },
      { event: 'CLICK_SINGLE_VOSSEL_SELECT_BACK', from },
    ]);
});

test('the copies of a collection share its pin, and a fan comes back to the one they opened', async ({
  page,
  open,
  sandbox,
}) => {
  const collectionId = 'vellora-aurora02-mireth-101d';
  const FAVORITE = `/bff/v3/vossel-summary/${collectionId}/favorite`;
  await open({ as: 'collector@tavio.test' });
  await openPage(page, 'VosselsInCollectionScreen', { collectionId });
  await copies(page).first().waitFor();
  const pin = button(page, 'Bookmark Vossel');

  await sandbox.fault({ path: FAVORITE, status: 400, times: 1 });
  await pin.click();
  await page.getByText('Failed to bookmark the Vossel').waitFor();
  await pin.click();
  await hear(page, 'The Vossel is bookmarked!');

  // `nth` counts from zero, so this is the sixteenth copy, far enough down for the place in the
  // list to matter.
  const serial = (await copies(page).nth(15).getAttribute('aria-label'))!;
  const copy = button(page, serial);
  await copy.scrollIntoViewIfNeeded();
  // Measured after scrolling and before the copy is opened. The same box on return shows that the
  // list kept its scroll position.
  const place = await copy.boundingBox();
  await copy.click();
  await button(page, 'Send').waitFor();
  await page.keyboard.press('Escape');
  await copy.and(page.locator('[aria-selected=true]')).waitFor();
  await expect.poll(() => copy.boundingBox()).toEqual(place);
  await pin.click();
  await page.getByText('The bookmark is removed!').waitFor();
  const sent = (await sandbox.requests(FAVORITE)).map(({ body }) => body);
  // The refused write is recorded too, hence two times true before the false.
  expect(sent).toEqual([true, true, false].map((isFavorite) => ({ isFavorite })));

  // The last copy may have been sent meanwhile.
  await openPage(page, 'VosselsInCollectionScreen', { collectionId: 'sent' });
  await page.getByText("You don't have any Vossels yet").waitFor();
});
