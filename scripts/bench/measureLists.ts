import type { Browser } from 'playwright-core';
import type { VosselSummariesRes } from '../../src/domain/cards';
import { measureFling, type Fling } from './measureFling';

const viewport = { width: 390, height: 844 };
const COLLECTIONS = 5000;

/** 5,000 comments of different lengths. */
export async function measureComments(browser: Browser, url: string): Promise<Fling> {
  const page = await browser.newPage({ viewport });
  await page.goto(`${url}/gallery?c=LongList`);
  const fling = await measureFling(page, '[role=listitem]');
  await page.close();
  return fling;
}

/** The Collect tab of a fan who has 5,000 collections, made up from their first page. */
export async function measureCards(browser: Browser, url: string): Promise<Fling> {
  const page = await browser.newPage({ viewport });
  await page.route(
    '**/bff/v3/vossel-summaries?*',
    async (route) => {
      const first = (await (await route.fetch()).json()) as VosselSummariesRes;
      const collections = Array.from({ length: COLLECTIONS }, (_, index) => {
        const summary = first.collections[index % first.collections.length]!;
        const collection = { ...summary.collection, collectionId: String(index) };
        return { ...summary, collection };
      });
      await route.fulfill({ json: { ...first, collectionCount: COLLECTIONS, collections } });
    },
    { times: 1 },
  );
  await page.goto(`${url}/?as=collector@tavio.test&link=tavio://vellora/collect`);
  await page.locator('#launch').waitFor({ state: 'detached' });
  const fling = await measureFling(page, '[role=button][aria-selected][aria-label]');
  await page.close();
  return fling;
}
