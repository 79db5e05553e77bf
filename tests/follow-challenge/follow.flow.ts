/*
 * Follows an artist's accounts for a challenge and claims its card, with answers that are refused,
 * lost or out of date. The two artists stand at different points: at vellora accounts are still to
 * be followed, so the card can't be claimed, while at ondrel it can be claimed at once. Popups and
 * requests are counted to tell a follow that opened an account from one that did not.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from '../harness';
import { hear } from '../harness/hear';

const CHALLENGES = '/bff/v3/challenges';
const CLAIM = `${CHALLENGES}/sns-follow-ondrel/claim-reward`;
const challengeOf = (artistId: string) => ({
  as: 'fan@tavio.test',
  link: `tavio://${artistId}/quest/sns-follow`,
});

/**
 * A string matches any part of the name here, yet "Follow Official X" does not match "Following
 * Official X", so the two states stay apart.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const FAILURE = 'Something went wrong';

test('an account counts as followed and opens, unless it was followed before', async ({
  page,
  open,
  sandbox,
}) => {
  const opened: string[] = [];
  page.on('popup', (popup) => opened.push(popup.url()));
  await open(challengeOf('vellora'));
  await button(page, 'Subscribing Official Youtube').waitFor();
  expect(await button(page, 'Get Vossel').isDisabled()).toBe(true);

  await button(page, 'Follow Official X').dblclick();
  await button(page, 'Following Official X').waitFor();
  await expect.poll(() => opened).toHaveLength(1);

  const complete = `${CHALLENGES}/sns-follow-vellora/complete`;
  // A 409 stands for an account that was followed before.
  await sandbox.fault({ path: complete, status: 409, times: 1 });
  await button(page, 'Follow Official Discord').click();
  // One request for X, in spite of the double click, and one for Discord.
  await expect.poll(() => sandbox.requests(complete)).toHaveLength(2);
  // Fetching first lets the server count the follow; aborting then makes the page see only a
  // broken connection.
  const loseAnswer = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route(`**${complete}`, loseAnswer, { times: 1 });
  await button(page, 'Follow Official TikTok').click();
  // X and TikTok have opened. Discord would have made it three, so the 409 opened nothing.
  await expect.poll(() => opened).toHaveLength(2);
  await button(page, 'Following Official TikTok').waitFor();
});

test('a fan who follows all accounts gets the card once', async ({ page, open }) => {
  await open(challengeOf('ondrel'));
  await button(page, 'Get Vossel').click();
  await page.getByText('1 Vossel and 1 Vuno are here!').waitFor();
  await button(page, 'Confirm').click();
  await button(page, 'Get Vossel').waitFor({ state: 'detached' });

  await page.evaluate(() => window.phone.open('ChallengeDetail', {}));
  expect(await button(page, 'Already received').isDisabled()).toBe(true);
});

test('a claim that failed says so, and one whose answer got lost has counted', async ({
  page,
  open,
  sandbox,
}) => {
  await open(challengeOf('ondrel'));
  await sandbox.fault({ path: CLAIM, status: 500, times: 4 });
  await button(page, 'Get Vossel').click();
  await hear(page, FAILURE);

  // The server carries out this claim, but its answer never arrives.
  await sandbox.fault({ path: CLAIM, lose: true, times: 1 });
  await button(page, 'Get Vossel').click();
  await button(page, 'Already received').waitFor();
  // Looked up only once the button has changed, since before that a missing message would prove
  // nothing.
  expect(await page.getByText(FAILURE).count()).toBe(0);
});

test('a challenge that the server has yet to count as done is read again', async ({
  page,
  open,
}) => {
  // Passes on the server's real answer with each featured challenge marked as not completed. It
  // applies to one read only, so a later read gets the truth.
  const late = async (route: Route) => {
    const response = await route.fetch();
    const { featured } = (await response.json()) as { featured: object[] };
    const json = { featured: featured.map((one) => ({ ...one, completed: false })) };
    await route.fulfill({ response, json });
  };
  await page.route(`**${CHALLENGES}?*`, late, { times: 1 });
  await open(challengeOf('ondrel'));
  await button(page, 'Get Vossel').waitFor();
  // The button is there although the challenge reads as not completed. This press fails, and the
  // next succeeds once the challenge has been read again.
  await button(page, 'Get Vossel').click();
  await page.getByText(FAILURE).waitFor();
  await button(page, 'Get Vossel').click();
  await page.getByText('are here!').waitFor();
});
