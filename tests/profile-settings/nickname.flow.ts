/*
 * Tests the nickname field from the first letter to the saved name. The first test collects the
 * ways in which a name is turned down and ends by leaving without a change. The second really
 * changes the name, then meets the waiting time when it tries again. Messages about the name
 * itself appear in the alert, while other failures are told elsewhere and leave the alert empty.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const NICKNAME = '/bff/v3/users/me/nickname';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const change = (page: Page) => button(page, 'Change');
const field = (page: Page) => page.getByRole('textbox');

async function openNickname(page: Page) {
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('EditUserProfileScreen'));
  await button(page, 'Nickname').click();
  await field(page).waitFor();
}

test('a nickname is checked while it is written, and given up only on purpose', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await openNickname(page);
  expect(await change(page).isDisabled()).toBe(true);

  // The exclamation mark is taken out at once, which leaves three characters, one too few.
  await field(page).fill('ab!c');
  expect(await field(page).inputValue()).toBe('abc');
  await page.getByText('Please set a nickname of 4 characters or more.').waitFor();
  expect(await change(page).isDisabled()).toBe(true);
  await button(page, 'Clear').click();
  // An empty field isn't blamed for being too short.
  await expect.poll(() => page.getByRole('alert').innerText()).toBe('');

  await field(page).fill('cardfox');
  await change(page).click();
  await page.getByText('This nickname already exists.').waitFor();
  await field(page).fill('tavioTeam');
  // Writing on removes the old complaint before the new name is sent.
  await expect.poll(() => page.getByRole('alert').innerText()).toBe('');
  await change(page).click();
  await page.getByText('This nickname cannot be used.').waitFor();

  // These say nothing against the nickname.
  const failed = page.getByText('Failed to change nickname.');
  await field(page).fill('moonpier');
  // The same name is sent three times. Two of the refusals share the status 409, and neither may
  // be taken for a name that exists already.
  for (const refusal of [
    { status: 409, code: 'CONCURRENT_REQUEST_LOCKED' },
    { status: 403, code: 'USER_ACCESS_DENIED' },
    { status: 409, gateway: true },
  ]) {
    await sandbox.fault({ path: NICKNAME, ...refusal });
    await change(page).click();
    await failed.waitFor();
    expect(await page.getByRole('alert').first().innerText()).toBe('');
    await sandbox.endFaults();
    // The message must be gone before the next round, or that round would find this one and pass
    // too early.
    await failed.waitFor({ state: 'hidden' });
  }

  // Going back with an unsaved name asks first. Continue keeps the text, Leave drops it.
  await page.evaluate(() => window.phone.back());
  await button(page, 'Continue').click();
  expect(await field(page).inputValue()).toBe('moonpier');
  await button(page, 'Go back').click();
  await button(page, 'Leave').click();
  await expect.poll(() => button(page, 'Nickname').innerText()).toBe('tidelantern');
});

test('a new nickname shows everywhere, though the answer got lost, and stays for 30 days', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await openNickname(page);
  // The first answer is lost, and the editor must show the new name all the same.
  await sandbox.fault({ path: NICKNAME, lose: true, times: 1 });
  await field(page).fill('moonpier');
  await change(page).click();
  await expect.poll(() => button(page, 'Nickname').innerText()).toBe('moonpier');

  await button(page, 'Nickname').click();
  await field(page).fill('tidelantern');
  await change(page).click();
  await page.getByText('30d 0h 0m left to change.').waitFor();
  // This is the name the fan has by now, so nothing is unsaved and going back asks no question.
  await field(page).fill('moonpier');
  await button(page, 'Go back').click();
  await expect.poll(() => field(page).count()).toBe(0);
});
