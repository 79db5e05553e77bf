/*
 * Follows the registration and download of an album through the app's screens, with the sandbox
 * slowing, cutting or losing answers on the way. Most flows open the download screen as the
 * scanner would, agree to register, and wait for the tracks to arrive. Afterwards they compare the
 * requests for codes and tracks, the logged events or the serial files that the browser holds for
 * each user.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';
import { logIn } from '../my-page/logIn';

const FAN = 'fan@tavio.test';
/** Has no album yet, and follows Vellora. */
const NEWCOMER = 'linked@tavio.test';
const CODES = '/bff/v3/vossel-music-album-qr-codes';
const TRACKS = '/album-tracks/';
/**
 * Sent as the screen's type parameter, to choose the step at which it opens.
 */
const STEPS = { confirm: 0, duplicated: 1, progress: 2 };

const mirage = {
  albumId: 'vellora-mirage',
  title: 'Mirage',
  artist: { name: 'vellora', title: 'Vellora' },
  image: {
    melodexThumbnail: '/assets/albums/mirage-sleeve.webp',
    albumThumbnail: '/assets/albums/mirage.webp',
  },
};

/** What the scanner does with an album's code. */
const scanned = (page: Page, serial: string, type = STEPS.confirm) =>
  page.evaluate((params) => window.phone.open('MelodexDownloadScreen', params), {
    melodex: mirage,
    serial,
    type,
  });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * The double press is deliberate: a registration must go out once even so, and a later test counts
 * the claims.
 */
async function agree(page: Page) {
  await button(page, 'Register').click();
  await button(page, 'Agree').dblclick();
}

const requests = async (sandbox: TestSandbox, path: string) =>
  (await sandbox.requests(path)).map((request) => request.path);

/** The texts that the device holds of an album, by the id of the user. */
const serialsOf = (page: Page, albumId: string) =>
  page.evaluate(async (album) => {
    const serials: Record<string, string> = {};
    // Runs inside the browser, so it can use nothing from this module but the album passed in. The
    // files lie at documents, user id, melodex, album id. No handle is asked to create anything,
    // so a missing folder or file rejects.
    const root = await navigator.storage.getDirectory();
    const documents = await root.getDirectoryHandle('documents');
    for await (const [user, folder] of documents.entries()) {
      const albums = await (folder as FileSystemDirectoryHandle).getDirectoryHandle('melodex');
      const file = await (await albums.getDirectoryHandle(album)).getFileHandle('serialNo.txt');
      serials[user] = await (await file.getFile()).text();
    }
    return serials;
  }, albumId);

test('a fan registers an album once, and comes back to its download', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: NEWCOMER, link: 'tavio://vellora/collect/melodex' });
  await page.getByText("There's no Melodex yet").waitFor();
  await scanned(page, 'MLDX-MIRAGE-0002');
  await button(page, 'Register').click();
  await button(page, 'Cancel').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // Cancelling at the confirmation must not have sent the code anywhere.
  expect(await requests(sandbox, CODES)).toEqual([]);

  // The server takes the album, and nobody hears of it.
  await sandbox.fault({ path: `${CODES}/claim`, delayMs: 1000, lose: true, times: 1 });
  // Slows the tracks down, so that a percentage between start and end can be seen on the screen.
  await sandbox.fault({ path: TRACKS, bytesPerSecond: 200_000 });
  await agree(page);
  await page.getByRole('progressbar').waitFor();
  // Pressed while the claim is still unanswered. The percentage that follows shows that this does
  // not break the registration off.
  await page.keyboard.press('Escape');
  // Matches 1 to 99 percent, so neither 0% nor 100% will do: the download has to be seen on its
  // way.
  await page.getByText(/^[1-9]\d?% completed/).waitFor();
  // The claim's answer was lost, so the app asks for the album instead of claiming it a second
  // time, and goes on to download.
  expect((await requests(sandbox, CODES)).at(-1)).toBe(`${CODES}/album`);
  await page.keyboard.press('Escape');

  // A link leads away, and the album that is still on its way lies in the tab already.
  await page.evaluate(() => window.phone.openLink('tavio://vellora/collect/melodex'));
  // The s flag lets the dot cross line breaks between the title and the count in the button's
  // name.
  await button(page, /Mirage.*1 owned/s).click();
  await page.getByText(/^[1-9]\d?% completed/).waitFor();
  await sandbox.endFaults();
  await page.getByText('successfully registered').waitFor();
  // Ten requests with ten different paths mean that no track was fetched twice, although the
  // screen was left and opened again.
  const fetched = await requests(sandbox, TRACKS);
  expect(fetched).toHaveLength(10);
  expect(new Set(fetched).size).toBe(10);

  await button(page, 'View Melodex').click();
  await button(page, /Mirage.*1 owned/s).waitFor();
  await expect
    .poll(() => sandbox.logged(/MELODEX_(REGISTER|PURCHASE|ONGOING)/))
    .toMatchObject([
      { event: 'VIEW_MELODEX_REGISTER', album_id: 'vellora-mirage' },
      { event: 'VIEW_MELODEX_PURCHASE_CONFIRM' },
      { event: 'VIEW_MELODEX_PURCHASE_CONFIRM' },
      { event: 'CLICK_MELODEX_PURCHASE_CONFIRM_AGREE_CTA' },
      { event: 'VIEW_MELODEX_ONGOING_REGISTER' },
      { event: 'VIEW_MELODEX_ONGOING_REGISTER' },
      { event: 'VIEW_MELODEX_REGISTER_SUCCESS' },
    ]);
});

test('a download that breaks off goes on where it stopped', async ({ page, open, sandbox }) => {
  await open({ as: NEWCOMER });
  // The tabs show that the app has started; only then is the screen opened from outside.
  await page.getByRole('tab').first().waitFor();
  // Tracks 101 and 102 arrive whole, and 103 breaks off after 50,000 bytes.
  await sandbox.fault({ path: `${TRACKS}mirage-103`, cutAfter: 50_000 });
  await scanned(page, 'MLDX-MIRAGE-0002');
  await agree(page);
  await page.getByRole('alert').waitFor();

  // By now the addresses have expired, and the album is no longer to be registered.
  await sandbox.control('POST', 'clock', { advanceMs: 11 * 60 * 1000 });
  await sandbox.endFaults();
  // One of the remaining tracks is refused as well, so the app has to cope with a 403 in the
  // middle of the resumed download too.
  await sandbox.fault({ path: `${TRACKS}mirage-105`, status: 403, times: 1 });
  const before = (await requests(sandbox, TRACKS)).length;
  await button(page, 'Refresh').click();
  await page.getByText('successfully registered').waitFor();
  const after = (await requests(sandbox, TRACKS)).slice(before);
  // The slice holds only what was requested after Refresh. The two finished tracks must be missing
  // from it.
  expect(after.filter((path) => /10[12]/.test(path))).toEqual([]);
  expect(await requests(sandbox, `${CODES}/claim`)).toHaveLength(1);
});

test('a full phone stops the download of an album, and the fan can leave', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: 'tavio://vellora/collect/melodex' });
  await button(page, /Aurora/).waitFor();
  const disk = await page.context().newCDPSession(page);
  // Sets the browser's storage limit for the app's origin in bytes. Called without a size, it
  // lifts the limit again.
  const fill = (quotaSize?: number) =>
    disk.send('Storage.overrideQuotaForOrigin', { origin: sandbox.url, quotaSize });
  await fill(1000);
  await button(page, /Aurora/).click();
  await page.getByRole('alert').waitFor();
  // The screen with the error must let itself be closed, or the album could not be pressed again
  // below.
  await page.keyboard.press('Escape');

  await fill();
  await button(page, /Aurora/).click();
  await page.getByText('successfully registered').waitFor();
});

test('the device notes an album that is the fan’s already', async ({ page, open, sandbox }) => {
  await open({ as: FAN });
  await page.getByRole('tab').first().waitFor();
  // This step is for an album that the account holds already, so no code goes to the server. The
  // line break at the end of the scanned serial must not reach the file.
  await scanned(page, 'MLDX-MIRAGE-0009\n', STEPS.duplicated);
  await page.getByText('It is Melodex registered in the account.').waitFor();
  await button(page, 'Confirm').click();
  await button(page, /Mirage.*2 owned/s).waitFor();
  expect(await requests(sandbox, CODES)).toEqual([]);
  // Only 0009 was scanned here; 0001 has to be in the file beside it, which agrees with the 2
  // owned above.
  expect(Object.values(await serialsOf(page, 'vellora-mirage'))).toEqual([
    'MLDX-MIRAGE-0001, MLDX-MIRAGE-0009',
  ]);
});

test('an album goes to whoever has registered it, also when somebody else signs in', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: NEWCOMER });
  await page.getByRole('tab').first().waitFor();
  await scanned(page, 'MLDX-MIRAGE-0002');
  // Holds the claim's answer back for eight seconds, so that the sign-out and the next sign-in can
  // happen before it arrives.
  await sandbox.fault({ path: `${CODES}/claim`, delayMs: 8000 });
  await agree(page);
  await page.getByRole('progressbar').waitFor();

  await page.evaluate(() => window.phone.open('MyPage', {}));
  await button(page, 'Sign Out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await logIn(page, sandbox, 'collector@tavio.test');
  await page.getByRole('tab').first().waitFor();

  // Until the serial file exists the reading rejects, and the second handler turns that into an
  // empty list so that polling can go on.
  const recorded = () => serialsOf(page, 'vellora-mirage').then(Object.values, () => []);
  await expect.poll(recorded).toEqual(['MLDX-MIRAGE-0002']);
  await page.evaluate(() => window.phone.openLink('tavio://vellora/collect/melodex'));
  // The collector is signed in now, and must not see the album that the newcomer has registered.
  await page.getByText("There's no Melodex yet").waitFor();
});
