import type { Locator, Page } from 'playwright-core';

/** An example on a page of the gallery. */
export const example = (page: Page, title: string): Locator =>
  page.getByRole('region', { name: title, exact: true });

interface Drag {
  by: number;
  /** Points per millisecond. */
  speed: number;
  /** Keeps the button down at the end. */
  hold?: boolean;
}

const STEP_MS = 10;

/**
 * Presses in the middle of a control and drags up or down. Each event carries the time at which the hand
 * would have made it, so the speed doesn't depend on how busy the machine is.
 */
export async function drag(page: Page, from: Locator, { by, speed, hold }: Drag): Promise<void> {
  const box = await from.boundingBox();
  if (!box) throw new Error('Nothing to drag');
  const x = box.x + box.width / 2;
  const y = box.y + box.height / 2;
  const steps = Math.ceil(Math.abs(by) / speed / STEP_MS);
  const start = Date.now() - steps * STEP_MS;
  const hand = await page.context().newCDPSession(page);
  const act = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', step: number) =>
    hand.send('Input.dispatchMouseEvent', {
      type,
      x,
      y: y + (by * step) / steps,
      button: 'left',
      buttons: type === 'mouseReleased' ? 0 : 1,
      clickCount: type === 'mouseMoved' ? 0 : 1,
      timestamp: (start + step * STEP_MS) / 1000,
    });

  await act('mousePressed', 0);
  for (let step = 1; step <= steps; step += 1) await act('mouseMoved', step);
  if (!hold) await act('mouseReleased', steps);
  await hand.detach();
}
