import {
  createWalletClient,
  custom,
  numberToHex,
  type Address,
  type EIP1193Provider,
  type Hex,
  type LocalAccount,
} from 'viem';
import { toAccount } from 'viem/accounts';
import { NetworkLogger } from '@/core/logger';
import { chain } from './chain';
