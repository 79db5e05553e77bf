/*
 * Pins and unpins cards on their detail and compares the button with the requests, the stored list
 * and the logged events. The first test meets the question at the limit, the second has the server
 * refuse and then a mission completed by a pin, the third loses the answer to a removal.
 * `openCard` supplies the `pin` button, and `isOn` reads its state either once or under
 * `expect.poll`, where the state may settle later.
 */
import { expect, test } from '../harness';
import { hear } from '../harness/hear';
import { beginMissions } from '../harness/missions';
import { giveCard, isOn, openCard } from './cards';

const FAVORITE = /favorite$/;

test('the tenth pin asks first, and pins go again without a question', async ({
  page,
  open,
  sandbox,
}) => {
  // The names count on a fan who already has eight bookmarks: the first pin below goes through
  // unasked, the second brings up the dialog. The awaits run in order, so `ninth` is also given
  // first.
  const [ninth, tenth] = [
    await giveCard(sandbox, { collectionId: 'vellora-aurora01-yorune-101d' }),
    await giveCard(sandbox, { collectionId: 'vellora-aurora01-yorune-102d' }),
  ];
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  let { pin } = await openCard(page, ninth);
  await page.getByRole('tooltip').getByRole('button', { name: 'Close' }).click();
  await pin.click();
  await hear(page, 'The Vossel is bookmarked!');
  expect(await isOn(pin)()).toBe(true);

  // The parentheses are needed, because a statement that begins with a brace would be read as a
  // block.
  ({ pin } = await openCard(page, tenth));
  const dialog = page.getByRole('dialog', { name: 'Bookmark limit reached' });
  await pin.click();
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await dialog.waitFor({ state: 'detached' });
  expect(await isOn(pin)()).toBe(false);
  await pin.click();
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await hear(page, 'The Vossel is bookmarked!');
  expect(await isOn(pin)()).toBe(true);
  await dialog.waitFor({ state: 'detached' });

  await pin.click();
  await page.getByText('The bookmark is removed!').waitFor();
  expect(await isOn(pin)()).toBe(false);
  expect(await page.getByRole('tooltip').count()).toBe(0);

  const sent = (await sandbox.requests()).filter(({ path }) => FAVORITE.test(path));
  // Four presses of the pin on the cards lead to three writes: the cancelled one sends nothing.
  expect(sent.map(({ body }) => body)).toEqual(
    [true, true, false].map((on) => ({ isFavorite: on })),
  );
  const stored = await page.evaluate(() => localStorage.getItem('kv.PINED_VOSSEL'));
  // `toMatchObject` also compares the length of an array, so the tenth card must have left the
  // stored list when its pin was removed.
  expect(JSON.parse(stored!)).toMatchObject([{ collectionId: 'vellora-aurora01-yorune-101d' }]);
  await expect
    .poll(() => sandbox.logged('APPLY_BOOKMARK'))
    .toMatchObject([{ status: 'on' }, { status: 'on' }, { status: 'off' }]);
});

test('a pin that the server doesn’t take is not shown, and one in a mission completes it', async ({
  page,
  open,
  sandbox,
}) => {
  const collectionId = 'vellora-aurora01-yorune-101d';
  const tokenId = await giveCard(sandbox, { collectionId });
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  const challengeId = await beginMissions(sandbox);
  const mission = { challengeId, stageName: 'Pin', isShowCoachMarks: true };
  const { pin } = await openCard(page, tokenId, mission);
  await page.getByText('Add to Bookmarks').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();

  // The first round fails the count of favorites, the second a request beneath the collection's
  // own path. Each fault is good for one request, so the press after the loop meets neither.
  for (const path of ['favorites/count', collectionId]) {
    await sandbox.fault({ path: `/bff/v3/vossel-summary/${path}`, status: 400, times: 1 });
    await pin.click();
    await hear(page, 'Failed to bookmark the Vossel');
    expect(await isOn(pin)()).toBe(false);
  }

  await pin.click();
  // Nothing here closes the detail: in a mission, the pin that succeeds leads to Home by itself.
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  const completed = await sandbox.requests(`/bff/v3/attendances/${challengeId}/complete`);
  expect(completed.map(({ query }) => query)).toEqual([{ stageName: 'Pin' }]);
  // One start for each press, the two failed ones included, whereas the mission above was
  // completed once.
  await expect
    .poll(() => sandbox.logged('CLICK_BOOKMARK'))
    .toMatchObject([{ type: 'start' }, { type: 'start' }, { type: 'start' }]);
});

test('a bookmark is shown as the server has it when answers get lost', async ({
  page,
  open,
  sandbox,
}) => {
  const collectionId = 'vellora-aurora01-yorune-101d';
  const tokenId = await giveCard(sandbox, { collectionId });
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  const { pin } = await openCard(page, tokenId);
  await page.getByRole('button', { name: 'Close' }).click();
  await pin.click();
  await hear(page, 'The Vossel is bookmarked!');
  expect(await isOn(pin)()).toBe(true);

  await sandbox.fault({ path: `/bff/v3/vossel-summary/${collectionId}`, lose: true });
  await pin.click();
  await page.getByText('Failed to remove the Vossel').waitFor();
  // The removal took effect on the server but its answer was lost. So the message speaks of a
  // failure while the button still has to settle on off.
  await expect.poll(isOn(pin)).toBe(false);
});
