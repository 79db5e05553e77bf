import { expect, test } from '../harness';

test('the app opens in the browser', async ({ page, open }) => {
  await open();
  await page.getByText('Tavio').first().waitFor();
  expect(await page.title()).toBe('Tavio');
});
