/*
 * Signs in by hand from the landing page, with the code taken from the sandbox's mailbox.
 */
import type { Page } from 'playwright-core';
import type { TestSandbox } from '../harness';

/** From the first slide to an accepted code. */
export async function logIn(page: Page, { control }: TestSandbox, email: string): Promise<void> {
  await page.getByRole('button', { name: 'Start Tavio' }).click();
  await page.getByPlaceholder('Enter Email').fill(email);
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByText(`sent to ${email}`).waitFor();
  // Asked for after the page says that the mail was sent, as there may be none before.
  const [mail] = await control<{ code: string }[]>('GET', `mail?to=${email}`);
  await page.getByRole('textbox').first().click();
  await page.keyboard.type(mail!.code);
}
