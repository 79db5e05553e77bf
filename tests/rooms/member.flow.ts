/*
 * Checks a member's channel from the fan's side: leaving it, joining one or several, and getting
 * there and back by links. The tests open a room by its link, choose in its sheet and read the
 * days together, which tell whether the fan belongs to the channel. The sandbox slows or refuses
 * single requests and keeps a list of them, which shows that a double press was sent once. What
 * one step changes there, such as a freed slot, is what the next one builds on.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const FAN = 'fan@tavio.test';
const CHANNELS = '/bff/v3/channels';
/** Of Vellora. The fan has joined Ilvane 45 days ago and Mireth 3 days ago, and has one free slot. */
const ROOM = { ilvane: 11, tovelle: 12, mireth: 13, senoa: 14 };
const linkTo = (channelId: number) => `tavio://live/artist-channel?channelId=${channelId}`;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const back = (page: Page) => page.evaluate(() => window.phone.back());
/**
 * The choice is looked for inside the dialog, as the room behind it may have a button with the
 * same name.
 */
const chooseInSheet = async (page: Page, name: string) => {
  await page.getByRole('button', { name: 'Show More' }).first().tap();
  await page.getByRole('dialog').getByRole('button', { name }).tap();
};

test('a fan leaves a channel, and fills the slots that are free then', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: linkTo(ROOM.ilvane) });
  await page.getByText('Together for 45 days').waitFor();
  const question = page.getByRole('dialog', { name: 'Leave Channel' });

  await sandbox.fault({ path: `${CHANNELS}/11`, status: 500, times: 1 });
  await chooseInSheet(page, 'Leave Channel');
  await question.getByRole('button', { name: 'Confirm' }).tap();
  // Waits until the failure is on record. The question has to stay open after it, so that it can
  // be confirmed again.
  await expect.poll(() => sandbox.requests(`${CHANNELS}/11`)).toMatchObject([{ status: 500 }]);
  await question.getByRole('button', { name: 'Confirm' }).dblclick();
  await page.getByText("Follow Ilvane's daily life.").waitFor();
  await question.waitFor({ state: 'detached' });
  // The refused request and one more: the double press was sent only once.
  expect(await sandbox.requests(`${CHANNELS}/11`)).toHaveLength(2);

  await page.evaluate(() => window.phone.open('LiveSlotConnectScreen', {}));
  const choice = (name: string) => page.getByRole('checkbox', { name });
  // The slot that was free before and the one just given up make two.
  await heading(page, 'Select Artist (0/2)').waitFor();
  expect(await choice('Mireth').count()).toBe(0);
  // With two slots, Senoa and Ilvane fill them and Tovelle is refused. The second press on Senoa
  // takes her out again, and then Tovelle fits, which leaves Ilvane and Tovelle. Had the refused
  // press counted, the last one would have removed Tovelle.
  for (const name of ['Senoa', 'Ilvane', 'Tovelle', 'Senoa', 'Tovelle']) await choice(name).tap();
  await heading(page, 'Select Artist (2/2)').waitFor();
  await button(page, 'Join Channel').dblclick();

  // Ilvane's room is shown again, and its days start anew at 0 instead of going on from 45.
  await page.getByText('Together for 0 days').waitFor();
  const joined = await sandbox.requests(`${CHANNELS}/connect`);
  // Compared exactly and in order: one request for both members, despite the double press.
  expect(joined.map(({ body }) => body)).toEqual([
    { artistId: 'vellora', artistMemberIds: [ROOM.ilvane, ROOM.tovelle] },
  ]);
  await expect
    .poll(() => sandbox.logged(/MEMBER_OUT|MEMBER_FILTER|ROOM_MEMBER_MAIN/))
    .toMatchObject([
      { event: 'VIEW_ROOM_MEMBER_MAIN', member: 'Ilvane', is_subscribed: true },
      { event: 'CLICK_LIVE_CHANNEL_MEMBER_OUT', member: 'Ilvane', under_7days_boolean: false },
      { event: 'VIEW_MULTI_MEMBER_FILTER', from: 'live' },
      { event: 'CLICK_MULTI_MEMBER_FILTER_CTA', members: ['Ilvane', 'Tovelle'] },
    ]);
});

test('a fan can’t leave in the first days, and joins as far as their plan goes', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: linkTo(ROOM.mireth) });
  await page.getByText('Together for 3 days').waitFor();
  await chooseInSheet(page, 'Leave Channel');
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).tap();
  await page.getByText('only after 7 days have passed').waitFor();
  // The refusal closes the question too, since confirming again would change nothing.
  expect(await page.getByRole('dialog').count()).toBe(0);

  await page.evaluate((link) => window.phone.openLink(link), linkTo(ROOM.senoa));
  await page.getByText("Follow Senoa's daily life.").waitFor();
  // Keeps the answer back long enough for the progress bar to be seen.
  await sandbox.fault({ path: `${CHANNELS}/connect`, delayMs: 1500 });
  await chooseInSheet(page, 'Join Senoa Channel');
  await page.getByRole('progressbar').waitFor();
  await page.getByText('Joined Senoa Channel!').waitFor();
  await page.getByText('Together for 0 days').waitFor();

  await page.evaluate((link) => window.phone.openLink(link), linkTo(ROOM.tovelle));
  await page.getByText("Follow Tovelle's daily life.").waitFor();
  // Senoa has taken the only free slot, so joining Tovelle leads to the choice of a larger plan.
  await chooseInSheet(page, 'Join Tovelle Channel');
  await page.getByRole('radio', { name: '5 Member' }).waitFor();
});

test('a late answer closes no other page', async ({ page, open, sandbox }) => {
  await open({ as: FAN, link: linkTo(ROOM.senoa) });
  await page.getByText("Follow Senoa's daily life.").waitFor();
  // Long enough to choose, to press and to go back before the answer comes.
  await sandbox.fault({ path: `${CHANNELS}/connect`, delayMs: 3000 });
  await page.evaluate(() => window.phone.open('LiveSlotConnectScreen', {}));
  await page.getByRole('checkbox', { name: 'Senoa' }).tap();
  await button(page, 'Join Channel').tap();
  await page.getByRole('progressbar').waitFor();
  // Leaves while the request is under way, which the progress bar has just shown.
  await back(page);

  await page.getByText("Follow Senoa's daily life.").waitFor();
  // The late answer still counts in the room. Had it gone back once more on its own, the room
  // would be closed and this text would never appear.
  await page.getByText('Together for 0 days').waitFor();
});

test('a room stays when a link chooses another artist', async ({ page, open }) => {
  await open({ as: FAN, link: linkTo(ROOM.ilvane) });
  await page.getByText('Together for 45 days').waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/news/feeds'));
  await page.getByRole('article').getByText('Harbour at six').waitFor();
  // The link has led to another artist's news, yet the room beneath still belongs to the first
  // one.
  await back(page);
  await page.getByText('Together for 45 days').waitFor();
  await back(page);
  await page.getByRole('tab', { name: 'Room' }).waitFor();

  await page.evaluate(
    (link) => window.phone.openLink(link),
    linkTo(21).replace('live', 'ondrel/live'),
  );
  await page.getByText("Follow Caswen's daily life.").waitFor();
  const inVellora = linkTo(ROOM.ilvane).replace('live', 'vellora/live');
  await page.evaluate((link) => window.phone.openLink(link), inVellora);
  await page.getByText('Together for 45 days').waitFor();
  // One step back already reaches the tabs, so the room of the other artist isn't left in between.
  await back(page);
  await page.getByRole('tab', { name: 'Room' }).waitFor();
});

test('a member’s room shows their broadcast, and what they have posted', async ({
  page,
  open,
  sandbox,
}) => {
  // The broadcast has to run before the room opens, so that the room finds it on loading.
  await sandbox.control('POST', 'lives', { start: 'Ilvane', title: 'Good night' });
  await open({ as: FAN, link: linkTo(ROOM.ilvane) });
  await page.getByText('Good night').tap();
  // Hidden also holds for what has left the document, so it doesn't matter whether the room is
  // kept behind the broadcast.
  await heading(page, 'Live Now').waitFor({ state: 'hidden' });
  await expect.poll(() => sandbox.logged('VIEW_LIVE')).toMatchObject([{ member: 'Ilvane' }]);
  await back(page);
  await heading(page, 'Live Now').waitFor();
  await page.getByRole('button', { name: 'Live Replay', exact: true }).tap();
  await page
    .getByRole('button', { name: /^Ilvane, / })
    .first()
    .waitFor();
  const asked = await sandbox.requests('/bff/v3/room-posts');
  // Sets, because neither the order of the requests nor a repeated one matters. The first load
  // names no kind, which reads as "undefined".
  expect(new Set(asked.map(({ query }) => `${query.kind} of ${query.artistMemberId}`))).toEqual(
    new Set(['undefined of 11', 'live-clip of 11']),
  );

  await expect
    .poll(() => sandbox.logged(/CLICK_LIVE_SECTION|CLICK_ROOM_FILTER/))
    .toMatchObject([
      { member: 'Ilvane', from: 'channel', membership_boolean: true },
      { kind: 'live_replay', member: 'Ilvane', from: 'room' },
    ]);
});
