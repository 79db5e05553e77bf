/*
 * Lays one card over another as a pair, applies and removes it, and checks what the app shows,
 * sends and logs. `openPreview` goes straight to the preview by its route, `shares` reads how
 * strongly the two pictures show, and the pair button's pressed state tells whether the pair
 * counts as made. Faults on `PAIRS` refuse requests or lose their answers; each is set just before
 * the press it is meant for.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { hear } from '../harness/hear';
import { giveCard, isOn, openCard } from './cards';

const PAIRS = '/bff/v3/lenticulars';
const [BASE, OVERLAY] = ['Yorune 101D', 'Yorune 102D'];

/** How much of each card of the pair shows, in percent. */
const shares = (page: Page) => () =>
  Promise.all(
    [BASE, OVERLAY].map((name) =>
      page
        .getByRole('img', { name })
        .last()
        .evaluate((picture) => {
          // Opacity isn't inherited as a computed value, so the picture's own and that of each
          // ancestor are multiplied. A picture at 1 inside a layer at 0.5 gives 50.
          let share = 1;
          for (let at: Element | null = picture; at; at = at.parentElement)
            share *= Number(getComputedStyle(at).opacity);
          return Math.round(share * 100);
        }),
    ),
  );

/** As the choice of the second card does. */
const openPreview = (page: Page, tokenId: number) =>
  page.evaluate(
    (overlay) =>
      window.phone.open('LenticularPreview', {
        from: 0,
        vosselToOverlay: {
          tokenId: overlay,
          member: 'Yorune',
          collectionNo: '102D',
          season: 'Aurora01',
          class: 'First',
          frontImage: '/assets/cards/vellora-aurora01-yorune-102d.webp',
          backImage: '/assets/cards/back-vellora-aurora01-first.webp',
          textColor: '#FFFFFF',
          artists: ['vellora'],
          artist: { name: 'vellora', category: 'A' },
        },
      }),
    tokenId,
  );

test('two cards become one that turns with the phone, and part again', async ({
  page,
  open,
  sandbox,
}) => {
  const base = await giveCard(sandbox, { collectionId: 'vellora-aurora01-yorune-101d' });
  const overlay = await giveCard(sandbox, { collectionId: 'vellora-aurora01-yorune-102d' });
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  // `pair` is a locator that looks for the last such button at each use, so it also serves for the
  // details opened further down.
  const { pair } = await openCard(page, base);
  await page.getByRole('button', { name: 'Close' }).click();
  await pair.click();

  const choose = () => openPreview(page, overlay);
  await choose();
  await expect.poll(shares(page)).toEqual([50, 50]);
  // From 50 and 50, a tilt of 10 moves 25 points to the base card. The tilt of -40 goes the other
  // way until only the overlay shows.
  await page.evaluate(() => window.phone.tilt(10));
  await expect.poll(shares(page)).toEqual([75, 25]);
  await page.evaluate(() => window.phone.tilt(-40));
  await expect.poll(shares(page)).toEqual([0, 100]);

  // `times: 1` spends the fault on the first "Apply", so the same steps can succeed right after
  // it.
  await sandbox.fault({ path: PAIRS, method: 'POST', status: 400, times: 1 });
  await page.getByRole('button', { name: 'Apply' }).click();
  await hear(page, 'Failed to apply Lenticular effect');
  expect(await isOn(pair)()).toBe(false);
  await choose();
  await page.getByRole('button', { name: 'Apply' }).click();
  await hear(page, 'Lenticular effect is applied!');
  await expect.poll(isOn(pair)).toBe(true);

  // A paired card can't be sent: the press only brings the message, and the detail stays for the
  // removal that follows.
  await page.getByRole('button', { name: 'Send' }).click();
  await hear(page, 'Please remove Lenticular effect first');

  await sandbox.fault({ path: PAIRS, method: 'DELETE', status: 400, times: 1 });
  await pair.click();
  await hear(page, 'Failed to remove Lenticular effect');
  expect(await isOn(pair)()).toBe(true);
  await pair.click();
  await page.getByText('Lenticular effect is removed!').waitFor();
  await expect.poll(isOn(pair)).toBe(false);
  expect(await page.getByRole('img', { name: OVERLAY }).count()).toBe(0);

  // Nothing of the choosing is left beneath the card.
  const home = page.getByRole('tab', { name: 'Home', selected: true });
  await page.keyboard.press('Escape');
  await home.waitFor();
  // A POST names the pair in its body, a DELETE names the base card in its path, so each is
  // reduced to the part that tells.
  const sent = (await sandbox.requests(PAIRS)).map(({ method, path, body }) =>
    method === 'POST' ? body : path,
  );
  const asked = { pairATokenId: base, pairBTokenId: overlay };
  // The refused requests are recorded as well: two applies, then two removals, the first of each
  // having failed. The events below hold only the two that succeeded.
  expect(sent).toEqual([asked, asked, `${PAIRS}/${base}`, `${PAIRS}/${base}`]);
  await expect
    .poll(() => sandbox.logged('APPLY_LENTICULAR'))
    .toMatchObject([
      { status: 'on', from: 'vossel_detail', next_vossel_collectionNo: '102D' },
      { status: 'off', next_vossel_collectionNo: '102D' },
    ]);

  // The server makes the pair, and its answer gets lost.
  await openCard(page, base);
  await choose();
  // Without `times` the fault also meets repeated POSTs, until `endFaults`. The button must
  // therefore turn on although no POST is answered.
  await sandbox.fault({ path: PAIRS, method: 'POST', lose: true });
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect.poll(isOn(pair)).toBe(true);
  await sandbox.endFaults();
  await pair.click();
  await expect.poll(isOn(pair)).toBe(false);
  await page.keyboard.press('Escape');
  await home.waitFor();

  // From the list of a card's copies, the way leads back to that list.
  const copies = { collectionId: 'vellora-aurora01-yorune-101d' };
  await page.evaluate((list) => window.phone.open('VosselsInCollectionScreen', list), copies);
  await openCard(page, base);
  await choose();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect.poll(isOn(pair)).toBe(true);
  await page.keyboard.press('Escape');
  await pair.waitFor({ state: 'hidden' });
  // `isVisible` doesn't wait, so the detail has to be gone before it is asked. Home is still
  // covered by the list here, and it takes a second Escape to reach it.
  expect(await home.isVisible()).toBe(false);
  await page.keyboard.press('Escape');
  await home.waitFor();
});

test('a pair counts as the server has it when answers get lost, and waits for a fan who has turned away', async ({
  page,
  open,
  sandbox,
}) => {
  const base = await giveCard(sandbox, { collectionId: 'vellora-aurora01-yorune-101d' });
  const overlay = await giveCard(sandbox, { collectionId: 'vellora-aurora01-yorune-102d' });
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  const { pair } = await openCard(page, base);
  await page.getByRole('button', { name: 'Close' }).click();
  await pair.click();
  await openPreview(page, overlay);

  // The two seconds keep the request under way while the link leads to the news. The success
  // message is then heard there, not on the card.
  await sandbox.fault({ path: PAIRS, lose: true, delayMs: 2000 });
  await page.getByRole('button', { name: 'Apply' }).click();
  await page.evaluate(() => window.phone.openLink('tavio://vellora/news/feeds'));
  await hear(page, 'Lenticular effect is applied!');
  await page.keyboard.press('Escape');
  await expect.poll(isOn(pair)).toBe(true);

  // The fault names no method and no `times`, so the removal loses its answer too and must still
  // be reported as done.
  await pair.click();
  await page.getByText('Lenticular effect is removed!').waitFor();
  await expect.poll(isOn(pair)).toBe(false);
});
