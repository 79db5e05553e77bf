import { expect, test } from '../harness';

const FIRST_SLIDE = 'Collect your favorite Vossels';

test('a stranger comes to the first slide once the launch screen has stood its time', async ({
  page,
  open,
  sandbox,
}) => {
  const start = Date.now();
  await open({ withLaunchPicture: true });
  await page.locator('#launch').waitFor({ state: 'detached' });
  expect(Date.now() - start).toBeGreaterThanOrEqual(2000);
  await page.getByText(FIRST_SLIDE).waitFor();

  const received = async () =>
    (await sandbox.events()).map(({ service, operation }) => [service, operation]);
  expect(await received()).toContainEqual(['social', 'initialize']);
  expect(await received()).toContainEqual(['billing', 'open']);
});

test('without remote configuration the app starts all the same', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: '/services/remote-config', status: 503 });
  await open();
  await page.getByText(FIRST_SLIDE).waitFor();
  const lines = (await sandbox.events('crash-reporting')).map(({ body }) => body);
  expect(lines).toContainEqual({ line: 'remoteConfig fetch error' });
});

test('a build below the minimum version leads to the store and nowhere else', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.control('POST', 'remote-config', { minimum_version_android: '99.0.0' });
  await open({ withLaunchPicture: true });
  const alert = page.getByRole('alertdialog', { name: 'Tavio Update' });
  await alert.waitFor();
  await page.locator('#launch').waitFor({ state: 'detached' });
  // Browsers let a page refuse only once to close its dialog.
  for (let press = 0; press < 3; press += 1) await page.keyboard.press('Escape');
  await alert.getByRole('button').click();
  expect(await page.evaluate(() => window.phone.opened)).toEqual([
    `${sandbox.url}/pages/store.html`,
  ]);
  expect(await page.getByText(FIRST_SLIDE).count()).toBe(0);
});

test('a signed script bundle is installed, one with a strange signature is not', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.control('POST', 'update', { id: 'next', badSignature: true });
  await open();
  await page.getByText(FIRST_SLIDE).waitFor();

  await sandbox.control('POST', 'update', { id: 'next' });
  await open();
  const dialog = page.getByRole('dialog', { name: 'Update is ready' });
  await dialog.waitFor();
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await dialog.waitFor({ state: 'detached' });
  await page.getByText(FIRST_SLIDE).waitFor();
});

test('the developers’ menu opens on a shake and changes the language', async ({ page, open }) => {
  await open();
  await page.getByText(FIRST_SLIDE).waitFor();
  const languages = page.getByRole('button', { name: 'change language' });
  // The menu comes after the first screen.
  await expect
    .poll(async () => {
      await page.evaluate(() => window.phone.shake());
      return languages.isVisible();
    })
    .toBe(true);
  await languages.click();
  await page.getByRole('button', { name: 'ko', exact: true }).click();
  await page.getByText(FIRST_SLIDE).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Tavio 시작하기' }).waitFor();
});
