import { createECDH, createHash } from 'node:crypto';
import { keccak_256 } from '@noble/hashes/sha3.js';

export type Hex = `0x${string}`;
/** Addresses are kept in lower case throughout the sandbox, so that they compare as text. */
export type Address = Hex;

export interface Account {
  address: Address;
  privateKey: Hex;
}

/**
 * Every key of the sandbox comes from this phrase and the account's name, so that a person keeps
 * wallet and cards across sign-ins and restarts. It guards nothing.
 */
const TEST_PHRASE = 'tavio sandbox wallets hold nothing of value';

const accounts = new Map<string, Account>();

export function accountOf(name: string): Account {
  const known = accounts.get(name);
  if (known) return known;
  const key = createHash('sha256').update(`${TEST_PHRASE}/${name}`).digest();
  const curve = createECDH('secp256k1');
  curve.setPrivateKey(key);
  const publicKey = curve.getPublicKey().subarray(1);
  const account: Account = {
    address: `0x${Buffer.from(keccak_256(publicKey)).toString('hex').slice(-40)}`,
    privateKey: `0x${key.toString('hex')}`,
  };
  accounts.set(name, account);
  return account;
}

/** The wallet that the login service makes for a person at the first sign-in. */
export const walletOf = (email: string) => accountOf(`user/${email.toLowerCase()}`);

/** The wallet of the outside provider that a person linked instead. */
export const linkedWalletOf = (email: string) => accountOf(`linked/${email.toLowerCase()}`);

/** The server's own accounts. */
export const serverAccounts = {
  operator: accountOf('server/operator'),
  voteSigner: accountOf('server/vote-signer'),
  spinPool: accountOf('server/spin-pool'),
};
