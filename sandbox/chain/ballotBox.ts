import { randomBytes } from 'node:crypto';
import { encodeAbiParameters, keccak256, parseAbiParameters, toHex } from 'viem';
import { privateKeyToAccount } from 'viem/accounts';
import { serverAccounts, type Hex } from './accounts';
import type { Ballot } from './vote';

/** A ballot whose choice only the server knows until the poll is counted. */
interface Sealed extends Ballot {
  salt: Hex;
}

/**
 * The server's side of a vote. The chain sees a hash in place of the choice; the server keeps what
 * the hash stands for and opens it when the poll is counted.
 */
export class BallotBox {
  private readonly signer = privateKeyToAccount(serverAccounts.voteSigner.privateKey);
  private readonly sealed = new Map<Hex, Sealed>();

  /** The data that has to go along with the voter's tokens. */
  async fabricate(ballot: Ballot): Promise<Hex> {
    const salt = toHex(randomBytes(32));
    const hash = keccak256(
      encodeAbiParameters(parseAbiParameters('uint256, bytes32'), [BigInt(ballot.candidate), salt]),
    );
    const signed = keccak256(
      encodeAbiParameters(parseAbiParameters('address, uint256, uint256, uint256, bytes32'), [
        ballot.voter,
        BigInt(ballot.vunoTokenId),
        BigInt(ballot.pollId),
        BigInt(ballot.amount),
        hash,
      ]),
    );
    const signature = await this.signer.signMessage({ message: { raw: signed } });
    this.sealed.set(hash, { ...ballot, salt });
    return encodeAbiParameters(parseAbiParameters('uint256, bytes32, bytes'), [
      BigInt(ballot.pollId),
      hash,
      signature,
    ]);
  }

  open(hash: Hex): Sealed {
    const ballot = this.sealed.get(hash);
    if (!ballot) throw new Error(`Nobody made the vote ${hash}`);
    return ballot;
  }
}
