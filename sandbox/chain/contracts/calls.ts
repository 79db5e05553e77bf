import { encodeDeployData, encodeFunctionData, type Abi } from 'viem';
import { SolvaneV1Abi } from '@/wallet/contracts/abi/SolvaneV1';
import { VosselMinterAbi } from '@/wallet/contracts/abi/VosselMinter';
import { VosselV1Abi } from '@/wallet/contracts/abi/VosselV1';
import { VunoMinterAbi } from '@/wallet/contracts/abi/VunoMinter';
import { VunoV1Abi } from '@/wallet/contracts/abi/VunoV1';
import { serverAccounts, type Hex } from '../accounts';
import type { Call } from '../engine';
import { contracts } from './addresses';
import bytecode from './bytecode.json';

export type ContractName = keyof typeof contracts;

const interfaces: Record<ContractName, Abi> = {
  VunoV1: VunoV1Abi,
  VosselV1: VosselV1Abi,
  SolvaneV1: SolvaneV1Abi,
  VunoMinter: VunoMinterAbi,
  VosselMinter: VosselMinterAbi,
};

const from = serverAccounts.operator.address;

/** A call that the server's operator makes. */
export function operatorCall(name: ContractName, functionName: string, args: unknown[]): Call {
  const data = encodeFunctionData({ abi: interfaces[name], functionName, args });
  return { from, to: contracts[name], data };
}

export function deployment(name: ContractName, args: unknown[] = []): Call {
  const data = encodeDeployData({ abi: interfaces[name], bytecode: bytecode[name] as Hex, args });
  return { from, data };
}
