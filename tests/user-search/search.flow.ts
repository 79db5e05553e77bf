/*
 * Follows a fan through the user search: typing, a failed search, a found profile, and the list of
 * recent searches. The same field and button locators serve throughout, as they look the page up
 * anew at each use. The profile opened in the first half is what fills the recent list, so the
 * later steps depend on it. A switch to another artist and back shows that the list is kept per
 * artist.
 */
import { expect, test } from '../harness';

const SEARCH = '/bff/v3/users/search';

test('a fan finds another one, and finds them again among the recent ones', async ({
  page,
  open,
  sandbox,
}) => {
  const field = page.getByRole('textbox');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('SearchProfileScreen'));

  // Three letters are too few to search for; the pause lets a delayed request show itself before
  // the list is read.
  await field.fill('mos');
  await page.waitForTimeout(700);
  expect(await sandbox.requests(SEARCH)).toEqual([]);

  // What is typed stays when the search fails.
  await sandbox.fault({ path: SEARCH, status: 400 });
  // The space is dropped from what is typed, so "moss lamp" becomes "mosslamp".
  await field.fill('moss lamp');
  await page.getByRole('alert').waitFor();
  expect(await field.inputValue()).toBe('mosslamp');
  await sandbox.endFaults();
  // The search runs again with the text that was kept, without any new typing.
  await button('Refresh').tap();
  await button('mosslamp').tap();
  await page.getByRole('heading', { name: 'mosslamp' }).waitFor();

  await page.keyboard.press('Escape');
  await field.fill('nobodyhere');
  await page.getByText('No results found').waitFor();
  await field.fill('');
  await page.getByText('Recent Searches').waitFor();
  await button('mosslamp').waitFor();

  // The other artist's fans have a list of their own.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel'));
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('SearchProfileScreen'));
  // Playwright refuses to act on a locator that matches several elements, so last() picks one in
  // case an earlier search screen is still mounted.
  await field.last().waitFor();
  expect(await page.getByText('Recent Searches').count()).toBe(0);
  await page.evaluate(() => window.phone.openLink('tavio://vellora'));
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('SearchProfileScreen'));

  await button('Remove mosslamp').tap();
  // With its one entry removed, the list's heading goes too.
  await expect.poll(() => page.getByText('Recent Searches').count()).toBe(0);
});
