import { control } from '../harness/sandbox';
import { afterEach, expect, test, vi } from 'vitest';
import { recoverMessageAddress } from 'viem';
import { credentials } from '@/platform/credentials';
import { login } from '@/platform/login';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';

afterEach(() => login.logout());

async function codeFor(email: string) {
  await login.sendCode(email);
  return (await control<{ code: string }[]>('GET', `mail?to=${email}`))[0]!.code;
}

test('a code serves once, and only the latest one', async () => {
  const email = 'code@fan.test';
  const old = await codeFor(email);
  const code = await codeFor(email);
  const refused = { code: 'INVALID_CODE' };
  if (old !== code)
    await expect(login.loginWithCode({ email, code: old })).rejects.toMatchObject(refused);
  expect(await login.loginWithCode({ email, code })).toEqual(login.state.getState().user);
  await expect(login.loginWithCode({ email, code })).rejects.toMatchObject(refused);
});

test('a start with a damaged record ends with nobody signed in', async () => {
  await credentials.set('LOGIN_SERVICE_RECORD', '{"token":');
  vi.resetModules();
  const { login: restarted } = await import('@/platform/login');
  await vi.waitFor(() => expect(restarted.state.getState().isReady).toBe(true));
  expect(restarted.state.getState().user).toBeNull();
});

test('the wallet signs for its user, and says why it refuses', async () => {
  const email = 'fan@tavio.test';
  await login.loginWithCode({ email, code: await codeFor(email) });
  const [wallet] = login.state.getState().wallets;
  const provider = await wallet!.getProvider();
  const signature = await provider.request({
    method: 'personal_sign',
    params: ['0x6869', wallet!.address],
  });
  const signer = await recoverMessageAddress({
    message: 'hi',
    signature: signature as `0x${string}`,
  });
  expect(signer.toLowerCase()).toBe(wallet!.address);
  await expect(
    provider.request({ method: 'wallet_switchEthereumChain', params: [{ chainId: '0x1' }] }),
  ).rejects.toMatchObject({ code: 4902 });
});

test.each([
  ['allows it', 'linked@fan.test'],
  ['turns back', null],
])('a login through the outside provider waits until the user %s', async (_, email) => {
  const opening = vi.spyOn(window, 'open').mockReturnValue(null);
  const answer = login.crossAppLogin('provider');
  await vi.waitFor(() => expect(opening).toHaveBeenCalled());
  const page = new URL(simulatedPhone.opened.at(-1)!);
  expect(await (await fetch(page)).text()).toContain('Continue to Tavio?');
  await fetch(new URL('cross-app-consent', page), {
    method: 'POST',
    body: JSON.stringify({ request: page.searchParams.get('request'), email }),
  });

  if (!email) return void expect(await answer).toBeNull();
  const [account] = (await answer)!.linkedAccounts;
  const address = account!.embeddedWallets![0]!.address;
  expect(account!.type).toBe('cross_app');
  const signature = await login.crossApp.signMessage('안녕', address);
  const signer = await recoverMessageAddress({
    message: '안녕',
    signature: signature as `0x${string}`,
  });
  expect(signer.toLowerCase()).toBe(address);
});
