import { createWalletClient, custom, decodeFunctionData, type Hex } from 'viem';
import { privateKeyToAccount } from 'viem/accounts';
import { expect, test } from 'vitest';
import { VunoMinter__factory, VunoV1__factory } from '.';

const signer = createWalletClient({
  account: privateKeyToAccount(`0x${'11'.repeat(32)}`),
  transport: custom({ request: () => Promise.reject(new Error('nothing is sent')) }),
});
const VUNO = '0x4db0993f4fd771c6805c532fd6e3bd01ff799e89';

test('without bytecode nothing is deployed, and the error says why', async () => {
  await expect(new VunoV1__factory(signer).deploy()).rejects.toThrow('no deploy bytecode');
});

test('the deploy transaction carries bytecode, constructor arguments and overrides', () => {
  const bytecode: Hex = `0x${'ab'.repeat(32)}`;
  const factory = new VunoMinter__factory(VunoMinter__factory.createInterface(), bytecode, signer);
  const transaction = factory.getDeployTransaction(VUNO, { gas: 5n });
  expect(transaction).toMatchObject({ gas: 5n, factoryDeps: [bytecode] });
  const { args } = decodeFunctionData({
    abi: [
      {
        type: 'function',
        name: 'create',
        stateMutability: 'payable',
        inputs: ['bytes32', 'bytes32', 'bytes'].map((type) => ({ name: '', type })),
        outputs: [],
      },
    ],
    data: transaction.data,
  });
  expect(args?.[2]).toBe(`0x${VUNO.slice(2).padStart(64, '0')}`);
});
