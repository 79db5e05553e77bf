import { accountOf, serverAccounts, type Address } from '../accounts';

/** Where the contracts stand: the operator deploys them before anything else, in this order. */
export const contracts = {
  VunoV1: '0x4db0993f4fd771c6805c532fd6e3bd01ff799e89',
  VosselV1: '0x96c2a145ffbcea63fbf5b300bff0a9aef4dbdca0',
  SolvaneV1: '0xb45c0d7794dc97c384b4afb0b1ccf3f84e9a2c60',
  VunoMinter: '0x813a73d148857a30613c6d86e4652cd88e69f6f6',
  VosselMinter: '0xddaaa74abc68f65f34fe92dffa51be6429c59a27',
} as const satisfies Record<string, Address>;

/** The chain's addresses under the names of the app's build settings. */
export const chainSettings = {
  VUNO_CONTRACT_ADDRESS: contracts.VunoV1,
  VOSSEL_CONTRACT_ADDRESS: contracts.VosselV1,
  SOLVANE_CONTRACT_ADDRESS: contracts.SolvaneV1,
  PAYMASTER_CONTRACT_ADDRESS: accountOf('server/paymaster').address,
  SPIN_POOL_WALLET_ADDRESS: serverAccounts.spinPool.address,
};
