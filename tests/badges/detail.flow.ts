import { buffer } from 'node:stream/consumers';
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';
import { hear } from '../harness/hear';

const PIN = '/bff/v3/badges';
const asFan = { as: 'fan@tavio.test', link: 'tavio://ondrel/activity/badge' };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const pins = async (sandbox: TestSandbox) =>
  (await sandbox.requests(PIN)).map(({ body }) => (body as { isPinned: boolean }).isPinned);

const setAsMain = (page: Page) => button(page, 'Set as Main badge').click();
const isMain = (page: Page) => button(page, 'Remove Main badge').waitFor();

async function openBadge(page: Page, title: RegExp) {
  await button(page, title).first().click();
  await page.getByText(/people have received it/).waitFor();
}

test('the first main badge is set at once, another takes its place after a question', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await openBadge(page, /^Ondrel Top 10/);
  // A second press while the first one is on its way does nothing.
  await sandbox.fault({ path: PIN, delayMs: 1000 });
  await setAsMain(page);
  await setAsMain(page);
  await isMain(page);
  await page.getByText('Main badge set!').waitFor();
  await sandbox.endFaults();
  expect(await pins(sandbox)).toEqual([true]);
  await page.keyboard.press('Escape');

  await openBadge(page, /^First Grid/);
  const question = page.getByRole('dialog', { name: 'Change Main Badge' });
  await setAsMain(page);
  await question.getByRole('checkbox').click();
  await question.getByRole('button', { name: 'Cancel' }).click();
  await question.waitFor({ state: 'detached' });
  await setAsMain(page);
  expect(await question.getByRole('checkbox').getAttribute('aria-checked')).toBe('false');
  await question.getByRole('checkbox').click();
  await question.getByRole('button', { name: 'Confirm' }).click();
  await isMain(page);
  expect(await pins(sandbox)).toEqual([true, true]);
  await page.keyboard.press('Escape');

  // The list shows the new one, and from now on nobody is asked.
  await expect
    .poll(() =>
      button(page, /^Ondrel Top 10/)
        .locator('svg')
        .count(),
    )
    .toBe(0);
  expect(
    await button(page, /^First Grid/)
      .locator('svg')
      .count(),
  ).toBe(1);
  await openBadge(page, /^Ondrel Top 10/);
  await setAsMain(page);
  await hear(page, 'Main badge set!');
  await isMain(page);
  await button(page, 'Remove Main badge').click();
  await page.getByText('Main badge removed.').waitFor();
  expect(await pins(sandbox)).toEqual([true, true, true, false]);
});

test.for([
  ['/bff/v4/pinned-badges/count', 'the number of main badges'],
  [PIN, 'the change'],
])('a fan is told when %s fails', async ([path], { page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/activity/badge/detail?id=526' });
  await sandbox.fault({ path: path!, status: 400 });
  await setAsMain(page);
  await page.getByText('Failed to set Main badge.').waitFor();
  await sandbox.endFaults();
  await setAsMain(page);
  await isMain(page);
});

test('a main badge that is set shows, although the answer got lost', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/activity/badge/detail?id=526' });
  await sandbox.fault({ path: PIN, lose: true });
  await setAsMain(page);
  await isMain(page);
});

test('a badge’s picture is made once, with its date, and saved as a PNG', async ({
  page,
  open,
  sandbox,
}) => {
  const PICTURE = '/bff/v4/badges/501/image';
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/activity/badge/detail?id=501' });
  const given = await page.getByText(/^Date received/).textContent();
  await sandbox.fault({ path: PICTURE, status: 400 });
  await button(page, 'Save').click();
  await hear(page, 'Failed to save the image. Please try again');
  await sandbox.endFaults();

  for (let time = 0; time < 2; time += 1) {
    const download = page.waitForEvent('download');
    await button(page, 'Save').click();
    const saved = await buffer(await (await download).createReadStream());
    expect(saved.toString('latin1', 1, 4)).toBe('PNG');
    await expect.poll(() => sandbox.logged('COMPLETE_BADGE_SAVE')).toHaveLength(time + 1);
  }
  const asked = await sandbox.requests(PICTURE);
  expect(asked.map(({ status }) => status)).toEqual([400, 200]);
  expect(`Date received : ${asked[1]!.query.grantedAt}`).toBe(given);
});
