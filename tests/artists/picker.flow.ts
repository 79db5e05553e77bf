import { expect, test } from '../harness';

test('the picker takes the app to another artist, also at the next start', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  const openPicker = () => page.getByRole('button', { name: 'vellora' }).click();
  const picker = page.getByRole('dialog');
  const posted = async (path: string) =>
    (await sandbox.requests(`/bff/v3/users/${path}`)).map(({ body }) => body);

  await openPicker();
  await picker.getByRole('button', { name: 'Vellora', exact: true }).click();
  await expect.poll(() => posted('last-viewed-artist')).toEqual([{ artistId: 'vellora' }]);
  expect(await page.getByRole('img', { name: 'vellora' }).count()).toBe(0);

  await openPicker();
  await page.keyboard.press('Escape');
  await picker.waitFor({ state: 'detached' });

  await openPicker();
  await picker.getByRole('button', { name: 'Ondrel' }).click();
  const overlay = page.getByRole('img', { name: 'ondrel' });
  await overlay.waitFor();
  await overlay.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'ondrel' }).waitFor();
  expect(await posted('activity-logs')).toEqual([{ artistId: 'vellora' }, { artistId: 'ondrel' }]);
  const closings = (await sandbox.events('product-analytics')).filter(({ body }) =>
    JSON.stringify(body).includes('CLICK_SWITCH_BOTTOMSHEET_CLOSE'),
  );
  expect(closings).toHaveLength(1);

  await page.reload();
  await page.getByRole('button', { name: 'ondrel' }).waitFor();
});
