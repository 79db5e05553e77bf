import type { Locator, Page } from 'playwright-core';

/** An example on a page of the gallery. */
export const example = (page: Page, title: string): Locator =>
  page.getByRole('region', { name: title, exact: true });

interface Drag {
  by: number;
  /** Points per millisecond. */
  speed: number;
  /** Doesn't let go at the end. */
  hold?: boolean;
  /** With a mouse in place of a finger. After a finger's quick flick Chromium swallows the next tap. */
  mouse?: boolean;
}

const STEP_MS = 10;

/**
 * Touches the middle of something and drags it up or down. Each event carries the time at which the hand
 * would have made it, so the speed doesn't depend on how busy the machine is. Returns how to let go.
 */
export async function drag(
  page: Page,
  from: Locator,
  { by, speed, hold, mouse }: Drag,
): Promise<() => Promise<void>> {
  const box = await from.boundingBox();
  if (!box) throw new Error('Nothing to drag');
  const steps = Math.ceil(Math.abs(by) / speed / STEP_MS);
  const start = Date.now() - steps * STEP_MS;
  const hand = await page.context().newCDPSession(page);

  const act = async (phase: 'down' | 'move' | 'up', step: number) => {
    const timestamp = (start + step * STEP_MS) / 1000;
    const point = { x: box.x + box.width / 2, y: box.y + box.height / 2 + (by * step) / steps };
    if (mouse) {
      const type = { down: 'mousePressed', move: 'mouseMoved', up: 'mouseReleased' } as const;
      const buttons = phase === 'up' ? 0 : 1;
      const click = { button: 'left', clickCount: 1, buttons } as const;
      await hand.send('Input.dispatchMouseEvent', {
        type: type[phase],
        ...point,
        ...click,
        timestamp,
      });
    } else {
      const type = { down: 'touchStart', move: 'touchMove', up: 'touchEnd' } as const;
      const touchPoints = phase === 'up' ? [] : [point];
      await hand.send('Input.dispatchTouchEvent', { type: type[phase], touchPoints, timestamp });
    }
  };
  const letGo = async () => {
    await act('up', steps);
    await hand.detach();
  };

  await act('down', 0);
  for (let step = 1; step <= steps; step += 1) await act('move', step);
  if (!hold) await letGo();
  return letGo;
}
