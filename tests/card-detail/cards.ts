import type { Page } from 'playwright-core';
import type { TestSandbox } from '../harness';

interface Gift {
  to?: string;
  collectionId?: string;
  boundBy?: string;
}

/** Hands a card to somebody, by default to the fan, and gives its token id. */
export async function giveCard({ control }: TestSandbox, gift: Gift): Promise<number> {
  const card = { to: 'fan@tavio.test', ...gift };
  return (await control<{ tokenIds: [number] }>('POST', 'cards', card)).tokenIds[0];
}

/** Opens a card's detail, above whatever page there is, and gives its parts. */
export async function openCard(page: Page, tokenId: number, params: object = {}) {
  const open = (all: object) => window.phone.open('Detail', all);
  await page.evaluate(open, { tokenId, ...params });
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await button('Send').waitFor();
  return {
    send: button('Send'),
    back: button('Go back'),
    pin: button('Bookmark Vossel'),
    pair: button('Lenticular'),
  };
}

export const isOn = (button: { getAttribute(name: string): Promise<string | null> }) => () =>
  button.getAttribute('aria-pressed').then((pressed) => pressed === 'true');
