/*
 * Gives tests two ways into the photo feed: straight to the sandbox server, and through the page
 * in the browser. Requests go through ask, which fetches a fresh token on each call. On the page,
 * a post is opened by link or swiped to, and then read either once, when it has come to rest, or
 * frame by frame through an array kept on the page's window.
 */
import type { Page } from 'playwright-core';
import type { GetMimorasRes } from '@/domain/photoFeed/records';
import type { TestSandbox } from '../harness';

export const FEED = '/bff/v3/mimoras';
export const FAN = 'fan@tavio.test';

/** Asks the server for something about posts, as somebody else's phone would. */
export async function ask<Answer>(
  { url }: TestSandbox,
  path: string,
  { as = FAN, method = 'GET', body }: { as?: string; method?: string; body?: object } = {},
): Promise<Answer> {
  const start = await (await fetch(`${url}/?as=${as}`)).text();
  // The token stands in the start page's own text, so that page has to be loaded before the
  // request proper. If it holds no token, the match is null and the call throws here.
  const token = /"USER_ACCESS_TOKEN":"([^"]+)"/.exec(start)![1];
  const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json' };
  // Without a body this stays undefined, as it must for GET, since fetch refuses a GET that
  // carries one.
  const request = { method, headers, body: body && JSON.stringify(body) };
  const answer = await fetch(`${url}${FEED}${path}`, request);
  if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  return (await answer.json()) as Answer;
}

/** Vellora's posts of today, newest first. */
export const today = (sandbox: TestSandbox) =>
  ask<GetMimorasRes>(sandbox, '?artistId=vellora&limit=100&sort=desc&seekDirection=before_than');

export const openPost = (page: Page, id: number) =>
  page.evaluate((link) => window.phone.openLink(link), `tavio://mimora/feed?id=${id}`);

/** The photo that fills the screen. */
export const photoInView = (page: Page) =>
  page.evaluate(() => {
    const { innerWidth, innerHeight } = window;
    const post = document
      .elementFromPoint(innerWidth / 2, innerHeight / 2)
      ?.closest('[role=article]');
    const photo = post?.querySelector('img');
    // A post still on its way has another top than 0 and gives undefined, so callers can poll
    // until a swipe has settled.
    return photo && post?.getBoundingClientRect().top === 0
      ? new URL(photo.src).pathname
      : undefined;
  });

/** Swipes as a quick finger does: below zero, to the next post. */
export async function swipe(page: Page, distance: number): Promise<void> {
  const devTools = await page.context().newCDPSession(page);
  // The finger's path is centred on 420: a distance of -400 starts at 420 + 200 = 620 and ends at
  // 220. The fling is left on, so the page may glide on after the finger lifts.
  await devTools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 420 - distance / 2,
    yDistance: distance,
    speed: 1600,
    preventFling: false,
    gestureSourceType: 'touch',
  });
  await devTools.detach();
}

export interface Frame {
  /** The photos on screen, each with the place of its post's upper edge. */
  posts: { photo: string; top: number }[];
  isEmpty: boolean;
}

/** Looks at every frame until it is told to stop. */
export async function watch(page: Page): Promise<() => Promise<Frame[]>> {
  await page.evaluate(() => {
    const frames: Frame[] = [];
    // The array hangs on window because a later evaluate can't reach the variables of this one.
    Object.assign(window, { frames });
    const look = () => {
      const shown = [...document.querySelectorAll('[role=article]')].flatMap((post) => {
        const { top, bottom } = post.getBoundingClientRect();
        // Skips articles lower than the window and those out of view, with one pixel of tolerance
        // for fractional places.
        if (bottom - top < innerHeight - 1 || bottom <= 1 || top >= innerHeight - 1) return [];
        const photos = [...post.querySelectorAll('img')].slice(0, 2);
        return [{ post, top, bottom, photos }];
      });
      // Adds up the visible heights. In a window 800 high, posts from -300 to 500 and from 500 to
      // 1300 give 500 + 300 = 800, so nothing is bare.
      const covered = shown.reduce(
        (sum, { top, bottom }) => sum + Math.min(bottom, innerHeight) - Math.max(top, 0),
        0,
      );
      // A frame counts as empty when over two pixels are uncovered, or when a post has no loaded
      // photo among its first two. A broken image is complete too, hence the look at its natural
      // width.
      frames.push({
        posts: shown.map(({ top, photos }) => ({ photo: photos[0]!.src, top: Math.round(top) })),
        isEmpty:
          covered < innerHeight - 2 ||
          shown.some(({ photos }) => !photos.some((one) => one.complete && one.naturalWidth > 0)),
      });
      requestAnimationFrame(look);
    };
    look();
  });
  return () => page.evaluate(() => (window as unknown as { frames: Frame[] }).frames.splice(0));
}
