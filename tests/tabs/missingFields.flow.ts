import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const NEWS = '/bff/v3/news';

const visible = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).or(page.getByLabel(text)).filter({ visible: true });

/** What the first record of a list lacks, what it would have shown, and what another one shows. */
const lists = [
  {
    link: 'vellora/collect',
    path: '/bff/v3/vossel-summaries',
    part: 'collections.0.collection.artist',
    lost: 'Ilvane 401D',
    kept: 'Ilvane 301D',
  },
  {
    link: 'vellora/collect/melodex',
    path: '/bff/v3/albums',
    part: '0.artist',
    lost: 'Mirage',
    kept: 'Aurora, the Concert',
  },
  {
    link: 'vellora/grid',
    path: '/bff/v4/editions',
    part: 'editions.0.season',
    lost: 'First Light',
    kept: 'Full Mirage',
  },
  {
    link: 'vellora/solvane',
    path: '/bff/v3/solvanes',
    part: 'ongoing.0.polls',
    lost: 'Who opens the winter concert alone?',
    kept: 'Three duos for the spring single',
  },
  {
    link: 'vellora/news/feeds',
    path: `${NEWS}/feed`,
    part: 'sets.1.data',
    lost: '오늘도 와 줘서 고마워요. 조심히 들어가요!',
    kept: 'Five of us, one very small dressing room.',
  },
  {
    link: 'mimora',
    path: '/bff/v3/mimoras',
    part: '1.owner',
    lost: 'Tovelle, 오로라보러북쪽끝까지걸어간사람',
    kept: 'Ilvane, inkfern',
  },
  {
    link: 'live',
    path: '/bff/v3/room-posts',
    part: 'posts.0.author',
    lost: '연습실, 열네 번째. 다리가 사직서를 냈어요. 🫠',
    kept: '제가 구웠어요. 아무도 안 도와줬어요. 티는 나지만 맛은 생일이에요.',
  },
  {
    link: 'vellora/shop',
    path: '/bff/v3/products',
    part: 'items.0.productSkus',
    lost: 'My first pack',
    kept: 'Mirage01 First',
  },
];

test('a record that lacks a part takes no page with it', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  for (const { link, path, part, lost, kept } of lists) {
    await sandbox.fault({ path, exact: true, leaveOut: [part], asNull: true });
    await page.evaluate((to) => window.phone.openLink(to), `tavio://${link}`);
    await visible(page, kept).first().waitFor();
    expect(await visible(page, lost).count(), lost).toBe(0);
  }
});

test('the Main tab shows what there is, and a post without a count of likes can be liked', async ({
  page,
  open,
  sandbox,
}) => {
  const label = 'sections.3.contents.0.label';
  await sandbox.fault({ path: NEWS, exact: true, leaveOut: ['sections.3.contents'], times: 1 });
  await sandbox.fault({ path: NEWS, exact: true, leaveOut: [label], asNull: true });
  await sandbox.fault({ path: '/bff/v3/notices/main-banners', leaveOut: ['result'] });
  await sandbox.fault({ path: '/bff/v3/challenges', leaveOut: ['featured'] });
  await open({ as: 'fan@tavio.test' });
  await page.getByText('Soundcheck is done').waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel'));
  await page.getByText('live at dusk').first().waitFor();
  expect(await page.getByText('MAIN_NOTICE_LABEL').count()).toBe(0);

  await sandbox.fault({
    path: `${NEWS}/feed`,
    exact: true,
    leaveOut: ['sets.0.data.totalLikeCount'],
  });
  await page.evaluate(() => window.phone.openLink('tavio://vellora/news/feeds'));
  const like = page.locator('[aria-pressed=false]').first();
  await expect.poll(() => like.textContent()).toBe('0');
  await like.click();
  await expect.poll(() => page.locator('[aria-pressed=true]').textContent()).toBe('1');
});
