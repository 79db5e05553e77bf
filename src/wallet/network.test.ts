import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllGlobals());

test.each([
  ['DEV', 11_124, 'https://test.chain'],
  ['PROD', 2_741, 'https://main.chain'],
  ['STAGE', 2_741, 'https://main.chain'],
])('a %s build talks to chain %i', async (flavour, id, url) => {
  const settings = {
    BUILD_ENV: flavour,
    TAVIO_WEB_URL: 'https://web',
    ABSTRACT_MAIN_RPC_URL: 'https://main.chain',
    ABSTRACT_TEST_RPC_URL: 'https://test.chain',
  };
  vi.stubGlobal('tavio', { settings: { public: settings } });
  vi.resetModules();
  const { chain } = await import('./onchain/chain');
  expect(chain.id).toBe(id);
  expect(chain.rpcUrls.default.http).toEqual([url]);
});
