import { expect, test } from '../harness';
import { example } from './hand';

const PAGE = { path: '/gallery', c: 'MemberPicker' };

test('members are chosen in order, and hold only when they are applied', async ({ page, open }) => {
  await open(PAGE);
  const region = example(page, 'Any number of members');
  const sheet = page.getByRole('dialog', { name: 'Artist' });
  const member = (name: string) => sheet.getByRole('checkbox', { name });
  const chosen = () =>
    sheet
      .getByRole('checkbox', { checked: true })
      .evaluateAll((all) => all.map((one) => one.textContent));
  const choose = () => region.getByRole('button').tap();

  await choose();
  const clear = sheet.getByRole('button', { name: 'Clear' });
  await expect.poll(() => clear.isDisabled()).toBe(true);
  for (const name of ['Korva', 'Ilvane', 'Senoa', 'Ilvane', 'Yorune']) await member(name).tap();
  await sheet.getByRole('button', { name: 'Senoa' }).tap();
  expect(await chosen()).toEqual(['Yorune', 'Korva']);
  await sheet.getByRole('button', { name: 'Apply' }).tap();
  await region.getByText('Chosen: Korva, Yorune').waitFor();

  await choose();
  await clear.tap();
  await expect.poll(chosen).toEqual([]);
  await page.evaluate(() => window.phone.back());
  await sheet.waitFor({ state: 'detached' });
  await region.getByText('Chosen: Korva, Yorune').waitFor();
  await choose();
  await expect.poll(chosen).toEqual(['Yorune', 'Korva']);
});

test('a single choice is always one, of which “All” stands for nobody', async ({ page, open }) => {
  await open(PAGE);
  const region = example(page, 'One member');
  const sheet = page.getByRole('dialog', { name: 'Artist' });
  const chosen = () => sheet.getByRole('radio', { checked: true }).allTextContents();
  await region.getByRole('button').tap();
  await sheet.getByRole('radio', { name: 'All' }).tap();
  expect(await chosen()).toEqual(['All']);
  await sheet.getByRole('radio', { name: 'Mireth' }).tap();
  await sheet.getByRole('radio', { name: 'Mireth' }).tap();
  expect(await chosen()).toEqual(['Mireth']);
  await sheet.getByRole('radio', { name: 'All' }).tap();
  await sheet.getByRole('button', { name: 'Apply' }).tap();
  await region.getByText('Chosen: All').waitFor();
});
