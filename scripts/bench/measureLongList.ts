import type { Browser } from 'playwright-core';

export interface ScrolledList {
  frames: number;
  /** Frames in which some part of the list had no row. */
  blankFrames: number;
}

const SLOWED_TIMES = 4;
/** Points a second: the fastest that a phone lets a list go. */
export const LIST_SPEED = 8000;
const DISTANCE = 48_000;

/** Scrolls through a list of 5,000 rows as fast as a phone can, and looks at every frame. */
export async function measureLongList(browser: Browser, url: string): Promise<ScrolledList> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`${url}/gallery?c=LongList`);
  await page.getByRole('listitem').nth(3).waitFor();
  await page.waitForTimeout(500);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED_TIMES });

  const watching = page.evaluate(async (distance) => {
    let list = document.querySelector('[role=listitem]')!.parentElement!;
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
    const { top, bottom } = list.getBoundingClientRect();
    const result = { frames: 0, blankFrames: 0 };
    let lastTime = performance.now();
    let lastOffset = list.scrollTop;

    while (lastOffset < distance) {
      const time = await new Promise<number>(requestAnimationFrame);
      if (list.scrollTop !== lastOffset) {
        let covered = top;
        Array.from(list.querySelectorAll('[role=listitem]'), (row) => row.getBoundingClientRect())
          .sort((one, other) => one.top - other.top)
          .forEach((row) => {
            if (row.top <= covered + 1) covered = Math.max(covered, row.bottom);
          });
        // A frame that came late stood in for those that were dropped.
        const shown = Math.max(Math.round((time - lastTime) / (1000 / 60)), 1);
        result.frames += shown;
        if (covered < bottom - 1) result.blankFrames += shown;
      }
      lastTime = time;
      lastOffset = list.scrollTop;
    }
    return result;
  }, DISTANCE);

  await devTools.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 600,
    yDistance: -DISTANCE,
    speed: LIST_SPEED,
    gestureSourceType: 'mouse',
  });
  const result = await watching;
  await page.close();
  return result;
}
