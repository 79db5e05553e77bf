import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import type { controlOf } from './control';

interface Missions {
  /** The e-mail address of whoever plays. */
  to?: string;
  artistId?: string;
  /** How many are done already. */
  done?: number;
  /** Until the challenge ends. */
  hours?: number;
}

/** Begins somebody's Start challenge anew, with its member chosen, and gives its id. */
export async function beginMissions(
  { control }: { control: ReturnType<typeof controlOf> },
  { to = 'fan@tavio.test', done = 0, ...more }: Missions = {},
): Promise<string> {
  const begun = await control<{ challengeId: string }>('POST', 'start-challenge', {
    to,
    done,
    ...more,
  });
  return begun.challengeId;
}

/**
 * Slots that wait for a press never stand still, so it is forced, once the middle of the button does and
 * nothing lies above it.
 */
export async function press(page: Page, name: string) {
  const button = page.getByRole('button', { name }).last();
  const isWithinReach = () =>
    button.evaluate(async (element) => {
      const middle = () => {
        const { left, top, width, height } = element.getBoundingClientRect();
        return [left + width / 2, top + height / 2] as const;
      };
      const [x, y] = middle();
      for (let frames = 0; frames < 3; frames++) await new Promise(requestAnimationFrame);
      const [newX, newY] = middle();
      const hasMoved = Math.hypot(newX - x, newY - y) > 1;
      return !hasMoved && element.contains(document.elementFromPoint(newX, newY));
    });
  await expect.poll(isWithinReach).toBe(true);
  await button.click({ force: true });
}

/** Leads to where the mission of this slot is done: "107 Mimora". */
export async function openMission(page: Page, slot: string) {
  await press(page, `${slot} Start`);
  // The guide's button bears a name that the tabs below know as well.
  await page.getByRole('tab', { name: 'Home' }).waitFor({ state: 'hidden' });
  await press(page, 'Start');
  await page.getByText(`${slot.slice(0, 3)} Mission`).waitFor();
  await press(page, 'Confirm');
}
