import type { Page } from 'playwright-core';

/** A button of the dialog with this title. What lies below it may have one of the same name. */
export const buttonIn = (page: Page, title: string | RegExp, name: string) =>
  page.getByRole('dialog', { name: title }).getByRole('button', { name, exact: true });
