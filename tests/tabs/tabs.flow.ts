import { expect, test } from '../harness';
import { logIn } from '../my-page/logIn';
import { finishOnboarding } from './onboardedFan';

test('the tabs open, tell where the fan came from, and lead back to Home', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('button', { name: 'Get a Daily Vossel' }).waitFor();
  const presses = ['Mimora', 'Mimora', 'Room', 'Home', 'Profile'];
  for (const name of presses) await page.getByRole('tab', { name }).click();
  await page.getByRole('tab', { name: 'Profile', selected: true }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();

  await expect
    .poll(() => sandbox.logged('CLICK_TAB'))
    .toMatchObject([
      { from: 'main', tab_name: 'mimora' },
      { from: 'mimora', tab_name: 'mimora' },
      { from: 'mimora', tab_name: 'live' },
      { from: 'room', tab_name: 'home' },
      { from: 'main', tab_name: 'profile' },
    ]);
  const [upload] = await sandbox.requests('/bff/v3/users/me/push-notification-token');
  expect(upload?.body).toMatchObject({ deviceLocale: 'en-US' });
});

test('what a page explains stays with it, and the next page takes the first press', async ({
  page,
  open,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://live' });
  await page.getByRole('button', { name: 'VUNO' }).click();
  const tip = page.getByRole('tooltip');
  await tip.waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Solvane' }).click();
  await page.getByRole('heading', { name: 'Ongoing' }).waitFor();
  expect(await tip.count()).toBe(0);

  await page.getByRole('button', { name: /^VUNO/ }).click();
  await tip.waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Soundcheck is done').waitFor();
  await expect.poll(() => tip.count()).toBe(0);
});

test('a link opens its page for its artist, who is on air', async ({ page, open }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/shop' });
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByRole('button', { name: 'ondrel' }).waitFor();
  await page.getByRole('tab', { name: 'ON AIR' }).waitFor();

  await page.evaluate(() => window.phone.openLink('tavio://vellora/collect'));
  await page.getByRole('tab', { name: 'Collect', selected: true }).waitFor();
  await page.getByRole('button', { name: 'vellora' }).waitFor();
  expect(await page.getByRole('tab', { name: 'ON AIR' }).count()).toBe(0);
});

test('a double press on the way back presses nothing on the page beneath', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/news/feeds' });
  await page.getByRole('button', { name: 'Go back' }).dblclick();
  await page.getByRole('button', { name: 'vellora' }).click();
  await page.getByRole('button', { name: 'Manage Following List' }).waitFor();
  await expect.poll(() => sandbox.logged('CLICK_ARTIST')).toHaveLength(1);
});

test('any page opens by its name, also before the tabs are there', async ({ page, open }) => {
  await open({ as: 'fan@tavio.test' });
  await page.evaluate(() => window.phone.open('ArtistFollow'));
  await page.getByText('Choose your artists').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await expect(page.evaluate(() => window.phone.open('Nowhere'))).rejects.toThrow('Nowhere');
});

test('the question for marketing consent comes at every sign-in and start until it is answered', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'new@tavio.test', link: 'tavio://mimora' });
  await finishOnboarding(page);
  const question = page.getByText('Be the first to hear');
  await question.waitFor();
  await page.keyboard.press('Escape');
  // The link has waited since before the fan was known.
  await page.getByRole('tab', { name: 'Mimora', selected: true }).waitFor();

  await page.evaluate(() => window.phone.open('MyPage'));
  await page.getByRole('button', { name: 'Sign Out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await logIn(page, sandbox, 'new@tavio.test');
  await question.waitFor();

  await page.reload();
  await question.waitFor();
  await page.getByRole('button', { name: 'Marketing Policy' }).click();
  await page.frameLocator('iframe').getByText('What you get').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();

  // The fan has to allow notifications in the system's settings first.
  await page.evaluate(() => window.phone.permission('notification', 'denied'));
  page.once('dialog', (settings) => void settings.accept());
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('You allowed the marketing permission on').waitFor();
  const changes = (await sandbox.requests('/bff/v3/users/me')).map(({ body }) => body);
  expect(changes).toContainEqual({ marketingConsent: true });

  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.waitForTimeout(500);
  expect(await question.count()).toBe(0);
});

test('the question for marketing consent gives way to the page that a link has opened', async ({
  page,
  open,
}) => {
  await open({ as: 'new@tavio.test', link: 'tavio://ticket-login?t=1' });
  await finishOnboarding(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByText('log in from another device').waitFor();
});

test('a link that arrives while the user is read again opens afterwards', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://ticket-login?t=1' });
  await page.getByRole('button', { name: 'Continue' }).click();
  await sandbox.fault({ path: '/bff/v3/users/me', delayMs: 500 });
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.evaluate(() => window.phone.openLink('tavio://mimora'));
  await page.getByRole('tab', { name: 'Mimora', selected: true }).waitFor();
});

test('a page that could not be loaded without a network opens once there is one', async ({
  page,
  open,
}) => {
  await open({ as: 'fan@tavio.test' });
  const artist = page.getByRole('button', { name: 'vellora' });
  const openFollowPage = async () => {
    await artist.click();
    await page.getByRole('button', { name: 'Manage Following List' }).click();
  };
  await artist.waitFor();
  await page.context().setOffline(true);
  await openFollowPage();
  await page.getByRole('alert').waitFor();
  await page.keyboard.press('Escape');
  // Everything else has stayed.
  await openFollowPage();
  await page.getByRole('alert').waitFor();
  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Refresh' }).click();
  await page.getByText('Choose your artists').waitFor();
});
