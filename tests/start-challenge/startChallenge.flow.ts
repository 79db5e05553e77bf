import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { beginMissions, openMission, press } from '../harness/missions';

const MISSIONS = 'missions@tavio.test';
const ENDED = 'The challenge period has ended';
const DAY_MS = 24 * 60 * 60 * 1000;

const focusedTab = (page: Page) => page.locator('[aria-selected=true][role=button]').innerText();

test('a new fan chooses a member, does the first mission, and its card flies into its slot', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: MISSIONS });
  await press(page, 'Get it before it’s gone');

  const choose = page.getByRole('button', { name: 'Get Special Class Vossel' });
  expect(await choose.isDisabled()).toBe(true);
  expect(await page.getByRole('radio', { name: 'Yorune' }).isDisabled()).toBe(true);
  await page.getByRole('radio', { name: 'Mireth' }).click();
  await page.getByRole('radio', { name: 'Mireth' }).click();
  await choose.waitFor();
  await page.getByRole('radio', { name: 'Senoa' }).click();
  // The answer gets lost, and the choice has counted all the same.
  await page.route(
    '**/pick-member?*',
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await press(page, 'Get Senoa');

  await page.getByRole('heading', { name: 'Challenging Senoa’s Grid' }).waitFor();
  await press(page, '101 Vossel Start');
  await page.getByText('What is Vossel?').waitFor();
  await press(page, 'Start');
  await page.getByText('101 Mission').waitFor();
  await press(page, 'Confirm');
  await press(page, 'Next');
  await page.getByText('2/3').waitFor();
  await press(page, 'Next');
  await press(page, 'Got it');

  // The next mission waits for the card to land.
  await page.getByRole('heading', { name: 'Challenging Senoa’s Grid' }).waitFor();
  expect(await page.getByRole('button', { name: '102 Photo Start' }).count()).toBe(0);
  await press(page, '102 Photo Start');
  await page.getByText('What is a Proofshot?').waitFor();

  // Another artist's challenge has had the same mission, long ago.
  await page.evaluate(() => window.phone.back());
  await press(page, 'Vellora, Select');
  await press(page, 'Ondrel');
  await page.getByRole('button', { name: '108 Shop Start' }).waitFor();

  await expect
    .poll(() => sandbox.logged(/START/))
    .toMatchObject([
      { event: 'VIEW_START' },
      { event: 'CLICK_CHALLENGE_START' },
      { event: 'VIEW_START_CHOICE_MEMBER' },
      { event: 'CLICK_START_CHALLENGE_CTA', member: 'Senoa' },
      { event: 'VIEW_START_VOSSEL_MAIN', member: 'Senoa', type: 'class' },
      { event: 'CLICK_START_VOSSEL', type: 'class' },
      { event: 'VIEW_START_CLASS_INFO', member: 'Senoa' },
      { event: 'VIEW_START_CLASS_INFO_GIFT' },
      { event: 'VIEW_START_CLASS_TYPE' },
      { event: 'VIEW_START_CLASS_SEASON' },
      { event: 'VIEW_START_CLASS_SERIAL' },
      { event: 'COMPLETE_START_VOSSEL', type: 'class' },
      { event: 'CLICK_START_VOSSEL', type: 'photo' },
      { event: 'VIEW_START_PHOTO_INFO' },
      { event: 'VIEW_START_VOSSEL_MAIN', type: 'shop' },
    ]);
});

test('on a slow network, a mission that has been done never shows as still to be done', async ({
  page,
  open,
  sandbox,
}) => {
  const challengeId = await beginMissions(sandbox);
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('button', { name: '101 Vossel Start' }).waitFor();
  const mission = { challengeId, stageName: 'Class', rewardMember: 'Ilvane' };
  await page.evaluate(
    (params) => window.phone.open('AttendanceClassOnboardingScreen', params),
    mission,
  );
  await press(page, 'Next');
  await page.getByText('2/3').waitFor();
  await press(page, 'Next');
  await sandbox.fault({ path: '/bff/v4/attendances', delayMs: 4000 });
  await press(page, 'Got it');
  const grid = page.getByRole('heading', { name: 'Challenging Ilvane’s Grid' });
  await grid.waitFor({ state: 'detached' });
  await grid.waitFor();
  expect(await page.getByRole('button', { name: '101 Vossel Start' }).count()).toBe(0);
  await page.getByRole('button', { name: '102 Photo Start' }).waitFor();
});

test.for([
  [4, 'Pin', (page: Page) => page.getByText('Add to Bookmarks').isVisible()],
  [5, 'Vote', async (page: Page) => (await focusedTab(page)) === 'Solvane'],
  [
    7,
    'Mimora',
    (page: Page) => page.getByRole('tab', { name: 'Mimora', selected: true }).isVisible(),
  ],
] as const)(
  'mission %i leads to where it is done, and back to the same tabs',
  async ([number, name, isThere], { page, open, sandbox }) => {
    await beginMissions(sandbox, { artistId: 'ondrel', done: number - 1 });
    await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/start' });
    await openMission(page, `10${number} ${name}`);
    await expect.poll(() => isThere(page)).toBe(true);
    const homes = page.getByRole('tab', { name: 'Home', includeHidden: true });
    expect(await homes.count()).toBe(1);
  },
);

test('all eight missions give the special card, and lead on to more grids', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: MISSIONS, link: 'tavio://pyxane/start' });
  await sandbox.fault({ path: '/bff/v4/attendances/start-', status: 500, times: 1 });
  await press(page, 'Claim reward');
  await press(page, 'Try again');
  await press(page, 'Claim reward');
  const dialog = page.getByRole('dialog', { name: 'Special Vossel is here' });
  await dialog.getByRole('button', { name: 'Check' }).click();

  await page.getByRole('heading', { name: 'Static02 Start Completed Grid' }).waitFor();
  await page.getByRole('button', { name: 'Start filling even more Grids now!' }).click();
  await expect.poll(() => focusedTab(page)).toBe('Grid');
});

test('a special card whose answer got lost is handed over all the same', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: MISSIONS, link: 'tavio://pyxane/start' });
  // The browser sends the request again by itself, and hears that the card has been given.
  await sandbox.fault({ path: '/bff/v4/attendances/start-', lose: true, times: 1 });
  await press(page, 'Claim reward');
  await page.getByRole('dialog', { name: 'Special Vossel is here' }).getByText('201D').waitFor();
});

test.for([
  ['vellora', 'Get it before it’s gone', { path: 'member_select' }],
  ['ondrel', '108 Shop Start', { path: 'click_vossel', type: 'shop' }],
  ['pyxane', 'Claim reward', { path: 'click_vossel', type: 'reward' }],
] as const)(
  'a press after the challenge’s end leads to the news: %s',
  async ([artist, name, logged], { page, open, sandbox }) => {
    await open({ as: MISSIONS, link: `tavio://${artist}/start` });
    await page.getByRole('button', { name }).waitFor();
    await page.clock.setFixedTime(Date.now() + DAY_MS);
    await press(page, name);
    await page.getByText(ENDED).waitFor();
    await expect.poll(() => focusedTab(page)).toBe('Main');
    await expect.poll(() => sandbox.logged('TOAST_START_TIMEOUT')).toMatchObject([logged]);
  },
);

test('no money is taken for a mission whose time runs out on the page of its pack', async ({
  page,
  open,
  sandbox,
}) => {
  await beginMissions(sandbox, { done: 7 });
  await open({ as: 'fan@tavio.test', link: 'tavio://start' });
  await openMission(page, '108 Shop');
  const purchase = page.getByRole('button', { name: 'Purchase' });
  await purchase.waitFor();
  const countPayments = async () => (await sandbox.control<object[]>('GET', 'billing')).length;
  const before = await countPayments();
  await page.clock.setFixedTime(Date.now() + DAY_MS);
  await purchase.click();
  await page.getByText(ENDED).waitFor();
  await expect.poll(() => focusedTab(page)).toBe('Main');
  expect(await countPayments()).toBe(before);
});

test('a claim that comes too late for the server leads to the news', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: MISSIONS, link: 'tavio://pyxane/start' });
  await page.getByRole('button', { name: 'Claim reward' }).waitFor();
  await sandbox.control('POST', 'clock', { advanceMs: DAY_MS });
  await press(page, 'Claim reward');
  await page.getByText(ENDED).waitFor();
  await expect.poll(() => focusedTab(page)).toBe('Main');
  // By the phone's clock there is time left, which leads nobody back.
  await page.waitForTimeout(500);
  expect(await focusedTab(page)).toBe('Main');
});
