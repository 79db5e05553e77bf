import { fromRlp, hexToBigInt, recoverTypedDataAddress, type TypedDataDefinition } from 'viem';
import { getGeneralPaymasterInput } from 'viem/zksync';
