import { expect, test } from '../harness';
import { example } from './hand';

const PAGE = { path: '/gallery', c: 'Failure', as: 'fan@tavio.test' };
const ARTISTS = '/bff/v3/artists';

test('a tab that could not load asks the server again on request', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: ARTISTS, status: 400, times: 2 });
  await open(PAGE);
  const tab = example(page, 'Tab');
  const retry = tab.getByRole('button', { name: 'Try again' });
  await retry.click();
  await expect.poll(async () => (await sandbox.requests(ARTISTS)).length).toBe(2);
  await retry.click();
  await tab.getByText('Tab: vellora').waitFor();
});

test('a page that could not load is left for the one before, or for the first', async ({
  page,
  open,
  sandbox,
}) => {
  await open(PAGE);
  await example(page, 'Tab').getByText('Tab: vellora').waitFor();
  await sandbox.fault({ path: ARTISTS, status: 400 });
  const pages = example(page, 'Pages');
  const to = (route: string) => pages.getByRole('button', { name: `To ${route}`, exact: true });
  const failure = pages.getByRole('alert');

  await to('Second').click();
  await to('Page').click();
  await failure.getByText('Failed to load the page.').waitFor();
  await pages.getByRole('button', { name: 'Go back' }).click();
  await failure.waitFor({ state: 'detached' });

  await to('PageOfAFlow').click();
  await failure.waitFor();
  await page.evaluate(() => window.phone.back());
  await to('PageOfAFlow').waitFor({ state: 'detached' });
  await to('Second').click();

  await to('Page').click();
  await failure.waitFor();
  await sandbox.endFaults();
  await failure.getByRole('button', { name: 'Refresh' }).click();
  await pages.getByText('Page: vellora').waitFor();
});
