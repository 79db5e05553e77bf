import { expect, test } from '../harness';

interface Case {
  /** The requests that fail: all whose path begins so. */
  path: string;
  /** What leads to the page. */
  link?: string;
  /** For a page without a link. */
  route?: [name: string, params?: object];
  /** What the page says of the failure. */
  failure: string;
  /** What it shows all the same. */
  stays?: string;
  /** What it can only know from the answer. */
  shows: string;
}

const PROBLEM = "There's a problem for a while";
const TEMPORARY = 'A temporary problem';

const cases: Case[] = [
  { path: '/bff/v3/news', link: 'vellora/news', failure: TEMPORARY, shows: 'Bring a letter' },
  {
    path: '/bff/v3/news/feed',
    link: 'vellora/news/feeds',
    failure: 'Failed to load contents',
    shows: 'Five of us, one very small dressing room.',
  },
  {
    path: '/bff/v3/news/exclusive',
    link: 'vellora/news/exclusive',
    failure: PROBLEM,
    shows: 'Practice diary 26',
  },
  { path: '/bff/v4/seasons', link: 'vellora/grid', failure: TEMPORARY, shows: 'First Light' },
  {
    path: '/bff/v4/grids/11',
    link: 'grid/detail?season=Mirage01&editionId=11',
    failure: TEMPORARY,
    shows: 'Claim reward',
  },
  { path: '/bff/v3/solvanes', link: 'vellora/solvane', failure: TEMPORARY, shows: 'Three duos' },
  {
    path: '/bff/v3/solvanes/510/status',
    route: ['SolvaneResult', { solvaneId: 510, from: 'main' }],
    failure: TEMPORARY,
    shows: 'Total VUNO collected',
  },
  {
    path: '/bff/v3/channels',
    link: 'vellora/activity',
    failure: 'Something went wrong',
    stays: 'Overview',
    shows: 'D+45',
  },
  { path: '/bff/v4/badges', link: 'vellora/activity/badge', failure: PROBLEM, shows: '25 items' },
  {
    path: '/bff/v3/spin/rate',
    link: 'vellora/collect/vossel/spin',
    failure: PROBLEM,
    shows: 'Select an Vossel you want to Spin',
  },
  {
    path: '/bff/v3/event-rewards',
    route: ['ManualClaimScreen', {}],
    failure: TEMPORARY,
    shows: '45 items',
  },
  {
    path: '/bff/v3/notices',
    route: ['NoticeListScreen'],
    failure: PROBLEM,
    shows: 'Mirage in Busan',
  },
  {
    path: '/bff/v3/point-transactions',
    route: ['PointDetailScreen'],
    failure: PROBLEM,
    shows: '+10P',
  },
];

test.for(cases)(
  'a page that can’t read $path says so, and can be tried again',
  async ({ path, link, route, failure, stays, shows }, { page, open, sandbox }) => {
    const inSight = (text: string) => page.getByText(text).filter({ visible: true });
    await sandbox.fault({ path, status: 400 });
    await open({ as: 'fan@tavio.test', ...(link && { link: `tavio://${link}` }) });
    if (route) await page.evaluate(([name, params]) => window.phone.open(name, params), route);
    const alert = page.getByRole('alert').filter({ hasText: failure, visible: true });
    await alert.waitFor();
    if (stays) await inSight(stays).waitFor();
    expect(await inSight(shows).count()).toBe(0);

    await sandbox.endFaults();
    await alert.getByRole('button').click();
    await inSight(shows).first().waitFor();
    expect(await alert.count()).toBe(0);
  },
);
