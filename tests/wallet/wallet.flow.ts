import type { Page } from 'playwright-core';
import { createPublicClient, http } from 'viem';
import { IVuno__factory, VosselV1__factory } from '@/wallet/contracts';
import { linkedWalletOf, walletOf } from '../../sandbox/chain/accounts';
import { contracts } from '../../sandbox/chain/contracts/addresses';
import { expect, test, type TestSandbox } from '../harness';

const fan = 'fan@tavio.test';
const gallery = { path: '/gallery', c: 'Wallet', as: fan };
/** Signs with a wallet of another app. */
const linked = 'linked@tavio.test';

const shows = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();
const press = (page: Page, name: string) => page.getByRole('button', { name }).tap();
const cardsShown = async (page: Page) =>
  Number((await page.getByText(/^Cards: [1-9]/).textContent())!.replace('Cards: ', ''));

/** What the contracts themselves say that somebody owns. */
async function holdingsOnChain({ url }: TestSandbox, owner = fan) {
  const client = createPublicClient({ transport: http(`${url}/chain/rpc`) });
  const { address } = owner === linked ? linkedWalletOf(owner) : walletOf(owner);
  const [cards, vuno] = await Promise.all([
    VosselV1__factory.connect(contracts.VosselV1, client).read.balanceOf([address]),
    IVuno__factory.connect(contracts.VunoV1, client).read.balanceOf([address, 1n]),
  ]);
  return { cards: Number(cards), vuno: Number(vuno) };
}

test.for([fan, linked])(
  'a card and a vote of %s leave the wallet, on the chain and on the screen',
  async (owner, { page, open, sandbox }) => {
    await sandbox.control('POST', 'cards', { to: owner });
    const before = await holdingsOnChain(sandbox, owner);
    await open({ ...gallery, as: owner });
    await shows(page, `VUNO: ${before.vuno}`);
    const shown = await cardsShown(page);

    await press(page, 'Send the last card');
    await shows(page, 'Card sent');
    await shows(page, `Cards: ${shown - 1}`);

    await press(page, 'Vote with 25 VUNO');
    await shows(page, 'Vote sent');
    expect(await holdingsOnChain(sandbox, owner)).toEqual({
      cards: before.cards - 1,
      vuno: before.vuno - 25,
    });
    await open({ ...gallery, as: owner });
    await shows(page, `VUNO: ${before.vuno - 25}`);
  },
);

test('a card that may not move stays where it is', async ({ page, open, sandbox }) => {
  const before = await holdingsOnChain(sandbox);
  await open(gallery);
  const shown = await cardsShown(page);
  await press(page, 'Send the welcome card');
  await shows(page, 'Card not sent');
  expect(await cardsShown(page)).toBe(shown);
  expect(await holdingsOnChain(sandbox)).toEqual(before);
});
