import type { Page } from 'playwright-core';

/** Takes the new fan through onboarding, as quickly as a hand can. */
export async function finishOnboarding(page: Page) {
  await page.getByRole('button', { name: 'Vellora Follow' }).click();
  await page.getByRole('button', { name: 'Get Welcome Vossel' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
}
