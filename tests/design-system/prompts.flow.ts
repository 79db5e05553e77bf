import { expect, test } from '../harness';
import { example } from './hand';

test('a screen without its permission is left only through the two buttons', async ({
  page,
  open,
}) => {
  await open({ path: '/gallery', c: 'Prompts', lang: 'ko' });
  const screen = example(page, 'Screen that needs a permission');
  const allow = screen.getByRole('button', { name: '허용', exact: true });
  await allow.waitFor();
  expect(await page.evaluate(() => window.phone.back())).toBe(true);
  const { x, y } = (await screen.getByRole('heading').boundingBox())!;
  await page.touchscreen.tap(x, y - 40);
  await allow.tap();
  await screen.getByText('Allowed').waitFor();
  expect(await page.evaluate(() => window.phone.back())).toBe(false);
});

test('the check row of a dialog tells what its owner holds', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Prompts' });
  await example(page, 'Dialog with a check row').getByRole('button').tap();
  const row = page.getByRole('checkbox', { name: 'Do not show again' });
  expect(await row.isChecked()).toBe(false);
  await row.tap();
  await expect.poll(() => row.isChecked()).toBe(true);
});
