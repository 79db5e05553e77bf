/*
 * Posts photos the way a fan does, from the library through the questions to the final
 * confirmation, and checks what arrives at the sandbox. The helpers carry a test from the feed to
 * the confirmation dialog, and each test then decides what happens there: a double click, a
 * failure, a link that leads away or terms to agree to. Faults are set just before the step they
 * should hit, since they apply to requests that come after them. What was stored is read past the
 * page, so a stale screen can't hide a missing or doubled post.
 */
import type { Page } from 'playwright-core';
import type { PostRecord } from '@/domain/photoFeed/records';
import type { BrowserStart } from '@/platform/phone/start';
import { expect, test, type TestSandbox } from '../harness';
import { hear } from '../harness/hear';
import { beginMissions, openMission } from '../harness/missions';

const POST = '/bff/v3/mimoras/post';
const FAN = { as: 'fan@tavio.test', link: 'tavio://mimora' };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const library = (page: Page) => page.getByRole('dialog', { name: 'Photos' });
const choose = (page: Page, subject: string) => library(page).getByTitle(subject).click();

/** From the feed to the page where a photo is described. */
async function choosePhoto(page: Page, subject = 'Portrait') {
  await button(page, 'Upload Mimora').click();
  await choose(page, subject);
  await button(page, 'Next').click();
}

/** Answers all questions about the photo, each with a nervous finger, and asks to post it. */
async function describePhoto(page: Page) {
  await page.getByRole('checkbox', { name: 'Senoa' }).click();
  await page.getByRole('checkbox', { name: 'Mireth' }).click();
  await button(page, 'Apply').dblclick();
  await button(page, 'I made it myself').dblclick();
  await button(page, 'Photo with my cards').dblclick();
  await page.getByText('Photo with my cards').waitFor();
  // This only opens the confirmation; the photo is sent once the button in that dialog is pressed.
  await button(page, 'Post').click();
}
const confirm = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Post' });

/**
 * Asks the sandbox directly, with the token of the fan who is signed in on the page. The page must
 * therefore be open and signed in before this is called, or there are no credentials to read.
 */
const own = async (page: Page, { url }: TestSandbox) => {
  const token = await page.evaluate(
    () => (window as { tavio?: BrowserStart }).tavio!.credentials!.USER_ACCESS_TOKEN!,
  );
  const headers = { authorization: `Bearer ${token}` };
  const answer = await fetch(`${url}/bff/v3/mimoras/owned?artistId=vellora&limit=100`, { headers });
  return (await answer.json()) as PostRecord[];
};

test('a chosen photo is posted once, upright, with what the fan says about it', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  const before = await own(page, sandbox);
  await choosePhoto(page, 'Sideways, with its place');
  await describePhoto(page);
  // The delay keeps the first request under way while the second click lands, which is when a
  // double post could happen.
  await sandbox.fault({ path: POST, delayMs: 1500 });
  await confirm(page).dblclick();
  await expect.poll(() => sandbox.requests(POST)).toHaveLength(1);
  // There is no way back from what is being posted.
  await page.keyboard.press('Escape');
  await expect.poll(() => sandbox.logged('COMPLETE_MIMORA_UPLOAD')).toHaveLength(1);

  // The newest post comes first. If the double click had posted twice, the rest would be one
  // longer than the list from before.
  const [post, ...others] = await own(page, sandbox);
  expect(others).toHaveLength(before.length);
  expect(post!.artistMembers!.map(({ name }) => name).sort()).toEqual(['Mireth', 'Senoa']);
  // The stored picture is measured in the browser, after decoding, because its natural size may
  // still be zero before that.
  const isUpright = await page.evaluate(async (address) => {
    const picture = new Image();
    picture.src = address;
    await picture.decode();
    return picture.naturalHeight > picture.naturalWidth;
  }, post!.image.large);
  expect(isUpright).toBe(true);

  // Both pages of posting are gone.
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Mimora', selected: true }).waitFor();
  const steps = await sandbox.logged(/MIMORA_UPLOAD/);
  // The whole sequence is compared, so a double click that answered a question twice would show up
  // as a repeated event. The view of the tags returns after each of the three questions closes.
  expect(steps.map(({ event }) => event)).toEqual([
    'CLICK_MIMORA_UPLOAD',
    'VIEW_MIMORA_UPLOAD',
    'CLICK_MIMORA_UPLOAD_SELECT',
    'VIEW_MIMORA_UPLOAD_EDIT',
    'CLICK_MIMORA_UPLOAD_EDIT_DONE',
    'VIEW_MIMORA_UPLOAD_MEMBER',
    'VIEW_MIMORA_UPLOAD_TAGS',
    'CLICK_MIMORA_UPLOAD_MEMBER_CLOSE',
    'VIEW_MIMORA_UPLOAD_SOURCE',
    'VIEW_MIMORA_UPLOAD_TAGS',
    'CLICK_MIMORA_UPLOAD_SOURCE_CLOSE',
    'CLICK_MIMORA_UPLOAD_SOURCE_CTA',
    'VIEW_MIMORA_UPLOAD_TYPE',
    'VIEW_MIMORA_UPLOAD_TAGS',
    'CLICK_MIMORA_UPLOAD_TYPE_CLOSE',
    'CLICK_MIMORA_UPLOAD_TYPE_CTA',
    'CLICK_MIMORA_UPLOAD_TAGS_CTA',
    'VIEW_MIMORA_UPLOAD_POLICY',
    'CLICK_MIMORA_UPLOAD_POLICY_CONFIRM',
    'COMPLETE_MIMORA_UPLOAD',
  ]);
  // Here the members keep the order in which they were ticked, unlike the stored post above, whose
  // names are sorted before comparing.
  expect(steps.find(({ event }) => event === 'CLICK_MIMORA_UPLOAD_TAGS_CTA')).toMatchObject({
    mimora_members: ['Senoa', 'Mireth'],
    mimora_source: 'self_made',
    mimora_type: 'cards',
  });
});

test('a photo that can’t be sent keeps its page and its tags', async ({ page, open, sandbox }) => {
  const photos = page.getByRole('button', { name: /\d\d\.\d\d\.\d\d$/ });
  // The list of own photos is loaded before anything is posted, so that the end of the test can
  // tell whether it takes in the new one.
  await open({ ...FAN, link: 'tavio://mimora/my' });
  await photos.first().waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://mimora'));
  const before = await own(page, sandbox);
  await choosePhoto(page);
  await describePhoto(page);
  // Only one request fails, so the second try can succeed without the fault being lifted.
  await sandbox.fault({ path: POST, status: 500, times: 1 });
  await confirm(page).click();
  await page.getByText('Failed to post the Mimora').waitFor();
  // The first member's name and the number of others: two were ticked, so one remains.
  await page.getByText('Senoa +1').waitFor();

  await button(page, 'Post').click();
  // It stays in this artist's feed, with its members, also when a link selects another artist.
  await confirm(page).waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/shop'));
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await page.keyboard.press('Escape');
  // Leaves time for the link below to lead away before the answer is there.
  await sandbox.fault({ path: POST, delayMs: 1500 });
  await confirm(page).click();
  // The refused request and the one now under way.
  await expect.poll(() => sandbox.requests(POST)).toHaveLength(2);
  // A link leads away meanwhile. The fan sees the post when they come back.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/mimora/my'));
  await expect.poll(async () => (await own(page, sandbox)).length).toBe(before.length + 1);
  const [post] = await own(page, sandbox);
  expect(post!.artistMembers!.map(({ name }) => name).sort()).toEqual(['Mireth', 'Senoa']);
  await page.getByRole('heading', { name: 'My' }).waitFor();
  // The post is already stored, but its completion isn't logged while another page covers the one
  // that sent it. Going back brings the event, and just one.
  expect(await sandbox.logged('COMPLETE_MIMORA_UPLOAD')).toEqual([]);
  await page.keyboard.press('Escape');
  await expect.poll(() => sandbox.logged('COMPLETE_MIMORA_UPLOAD')).toHaveLength(1);
  await page.evaluate(() => window.phone.openLink('tavio://mimora/my'));
  // The list opened at the start has to show one photo more than before.
  await expect.poll(() => photos.count()).toBe(before.length + 1);
});

test('photos that nobody can post are refused, and the library opens again', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  await button(page, 'Upload Mimora').click();
  // The upload button isn't pressed again between these choices: after a refusal the library has
  // to be open for the next one.
  await choose(page, 'More than 16 MB');
  await hear(page, 'The file exceeds the size limit of 16MB');
  await choose(page, 'Animation');
  await page.getByText('The file format is not supported').waitFor();
  await choose(page, 'Landscape');

  // Back leads to another photo first, and then away.
  await button(page, 'Next').waitFor();
  await page.keyboard.press('Escape');
  await library(page).getByText('Cancel').click();
  await button(page, 'Upload Mimora').waitFor();
  // Two events for three choices, as the landscape photo is accepted.
  await expect
    .poll(() => sandbox.logged('MIMORA_UPLOAD_SELECT_ERROR'))
    .toMatchObject([{ type: 'exceed_size_limit' }, { type: 'unsupported_format' }]);
});

test('during an event of the artist, fans agree to its terms before they post', async ({
  page,
  open,
  sandbox,
}) => {
  const agreement = page.getByRole('checkbox', { name: /^I agree/ });
  // Set before the app opens, so that it can't start with a configuration that lacks the event.
  await sandbox.control('POST', 'remote-config', { create_mimora_agreement_vellora: true });
  await open(FAN);
  await choosePhoto(page);
  // Until it is known whether there is an event, nothing is posted.
  await sandbox.fault({ path: '/services/remote-config/fetch', delayMs: 1000 });
  await describePhoto(page);
  await confirm(page).waitFor();
  // Read at once and not polled, so that it falls within the second in which the configuration is
  // held back.
  expect(await confirm(page).isDisabled()).toBe(true);
  await agreement.click();
  await page.frameLocator('iframe').getByText('Your photo stays yours').waitFor();
  // Closing the terms without agreeing has to leave the box unticked and the photo unpostable,
  // even though the box was clicked.
  await button(page, 'Cancel').last().click();
  await page.locator('iframe').waitFor({ state: 'detached' });
  expect(await agreement.isChecked()).toBe(false);
  expect(await confirm(page).isDisabled()).toBe(true);

  await agreement.click();
  await button(page, 'Agree').click();
  await confirm(page).click();
  // A single entry, so nothing was sent while the button was disabled.
  await expect.poll(() => sandbox.requests(POST)).toMatchObject([{ status: 200 }]);
});

test('the mission to post ends with its reward', async ({ page, open, sandbox }) => {
  // With six missions done, the one to post is next, and its completion has to lead on to the
  // eighth.
  const challengeId = await beginMissions(sandbox, { done: 6 });
  await open({ ...FAN, link: 'tavio://start' });
  await openMission(page, '107 Mimora');
  await page.getByRole('tooltip').getByText('Upload').waitFor();

  // A fan who thinks twice about a photo still has the mission.
  await button(page, 'Upload Mimora').click();
  await library(page).getByText('Cancel').click();
  await choosePhoto(page);
  await describePhoto(page);
  await confirm(page).click();
  await page.getByRole('button', { name: '108 Shop Start' }).waitFor();
  // Cancelling the library neither completes the mission nor loses it, and the post completes it
  // once.
  expect(await sandbox.requests(`/bff/v3/attendances/${challengeId}/complete`)).toHaveLength(1);
  await expect
    .poll(() => sandbox.logged('COMPLETE_MIMORA_UPLOAD'))
    .toMatchObject([{ type: 'start' }]);
});
