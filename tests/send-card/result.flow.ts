/*
 * Opens the result screen with given outcomes and checks where its button leads. All rounds share
 * one session, so their order counts: those that must lead straight home come before the first
 * sent Vossel, and the last repeats that one to show that the question stays away.
 */
import type { Page } from 'playwright-core';
import { test } from '../harness';
import { finishOnboarding } from '../tabs/onboardedFan';

/** Shows how a transaction has ended, and presses the only button. */
async function leaveResult(page: Page, txType: string, txResult: string, shown: string) {
  const open = (params: object) => window.phone.open('TransactionResultScreen', params);
  await page.evaluate(open, { txType, txResult, title: `${txType} is there` });
  await page.getByRole('heading', { name: shown }).waitFor();
  // Escape must not close the result, since its button is tapped next.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: /Confirm|Refresh/ }).tap();
}

test('only a sent card leads to the question for consent, and only once', async ({
  page,
  open,
}) => {
  const home = page.getByRole('tab', { name: 'Home' });
  const later = page.getByRole('button', { name: 'Close' });
  await open({ as: 'new@tavio.test' });
  await finishOnboarding(page);
  await later.tap();
  await home.waitFor();

  await leaveResult(page, 'Solvane', 'Success', 'Solvane is there');
  await home.waitFor();
  await leaveResult(page, 'Vossel', 'Fail', "There's a problem for a while");
  await home.waitFor();
  // An unknown outcome shows the given title just as a success does, but leads home without the
  // question.
  await leaveResult(page, 'Vossel', 'Unknown', 'Vossel is there');
  await home.waitFor();
  await leaveResult(page, 'Vossel', 'Success', 'Vossel is there');
  await page.getByText('when a Vossel arrives').waitFor();
  await later.tap();
  await home.waitFor();
  await leaveResult(page, 'Vossel', 'Success', 'Vossel is there');
  await home.waitFor();
});
