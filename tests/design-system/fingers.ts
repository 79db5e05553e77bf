import type { Page } from 'playwright-core';

export interface Point {
  x: number;
  y: number;
}

const STEP_MS = 10;

/**
 * Fingers on the screen. Each event carries the time at which the hand would have made it, so speed
 * doesn't depend on how busy the machine is.
 */
export async function fingersOn(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  let at = 0;
  let down: Point[] = [];

  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[]) => {
    const isFirst = type === 'touchStart' && points.length === 1;
    at = isFirst ? Math.max(at + STEP_MS, Date.now()) : at + STEP_MS;
    return devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map((point, id) => ({ ...point, id })),
      timestamp: at / 1000,
    });
  };

  const hand = {
    /** Puts fingers down, the first one first. */
    async put(...points: Point[]) {
      for (const point of points) {
        down = [...down, point];
        await send('touchStart', down);
      }
    },
    /** Moves all fingers that are down, within so many milliseconds. */
    async move(ms: number, ...to: Point[]) {
      const from = down;
      const steps = Math.ceil(ms / STEP_MS);
      for (let step = 1; step <= steps; step += 1) {
        down = from.map((start, id) => ({
          x: start.x + ((to[id]!.x - start.x) * step) / steps,
          y: start.y + ((to[id]!.y - start.y) * step) / steps,
        }));
        await send('touchMove', down);
      }
    },
    async lift() {
      down = [];
      await send('touchEnd', []);
    },
    async tap(point: Point) {
      await hand.put(point);
      await hand.lift();
    },
    async swipe(from: Point, by: number, ms = 120) {
      await hand.put(from);
      await hand.move(ms, { x: from.x + by, y: from.y });
      await hand.lift();
    },
  };
  return hand;
}
