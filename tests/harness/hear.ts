import type { Page } from 'playwright-core';

/** Waits for a message and until it has left: one that follows it sooner would leave together with it. */
export async function hear(page: Page, message: string): Promise<void> {
  const words = page.getByText(message);
  await words.waitFor();
  await words.waitFor({ state: 'detached' });
}
