import type { Page } from 'playwright-core';

export interface Fling {
  frames: number;
  /** Frames in which some part of the list was empty. */
  blankFrames: number;
  /** The most rows, or cells of a grid, that the page held at a time. */
  mostRows: number;
}

/** Points a second: the fastest that a phone lets a list go. */
export const FLING_SPEED = 8000;
const FINGER = { x: 200, y: 600 };
/** Past what stands above the first row. */
const START = 800;
const DISTANCE = 48_000;
/** The widest gap between two rows. */
const GAP = 9;

interface FlingOptions {
  /** Points a second. */
  speed?: number;
  distance?: number;
  /** How many times slower than this machine the page runs. */
  slowness?: number;
}

/** Scrolls through a list, by default as fast as a phone can, and looks at every frame. */
export async function measureFling(
  page: Page,
  rows: string,
  { speed = FLING_SPEED, distance = DISTANCE, slowness = 4 }: FlingOptions = {},
): Promise<Fling> {
  await page.locator(rows).nth(3).waitFor();
  await page.mouse.move(FINGER.x, FINGER.y);
  await page.mouse.wheel(0, START);
  await page.waitForTimeout(1000);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowness });

  const watching = page.evaluate(
    async ({ rows, distance, gap }) => {
      let list = document.querySelector(rows)!.parentElement!;
      while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
      const { top, bottom } = list.getBoundingClientRect();
      const result = { frames: 0, blankFrames: 0, mostRows: 0 };
      let lastTime = performance.now();
      let lastOffset = list.scrollTop;
      const end = lastOffset + distance;

      while (lastOffset < end) {
        const time = await new Promise<number>(requestAnimationFrame);
        if (list.scrollTop !== lastOffset) {
          let covered = top;
          const places = Array.from(list.querySelectorAll(rows), (row) =>
            row.getBoundingClientRect(),
          );
          places
            .sort((one, other) => one.top - other.top)
            .forEach((row) => {
              if (row.top <= covered + gap) covered = Math.max(covered, row.bottom);
            });
          // A frame that came late stood in for those that were dropped.
          const shown = Math.max(Math.round((time - lastTime) / (1000 / 60)), 1);
          result.frames += shown;
          if (covered < bottom - gap) result.blankFrames += shown;
          result.mostRows = Math.max(result.mostRows, places.length);
        }
        lastTime = time;
        lastOffset = list.scrollTop;
      }
      return result;
    },
    { rows, distance, gap: GAP },
  );

  await devTools.send('Input.synthesizeScrollGesture', {
    ...FINGER,
    yDistance: -distance,
    speed,
    gestureSourceType: 'mouse',
  });
  return watching;
}
