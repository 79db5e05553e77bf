import { concatHex, keccak256, numberToHex } from 'viem';
import type { Hex } from './accounts';
import type { Blocks } from './blocks';
import type { Call, CallResult, Engine, Executed, RawLog } from './engine';

export interface Transaction extends Executed {
  hash: Hex;
  call: Call;
  /** Its place in the block. */
  index: number;
}

/** Puts transactions into blocks and remembers them. */
export class Node {
  private readonly transactions = new Map<Hex, Transaction>();

  constructor(
    private readonly engine: Engine,
    readonly blocks: Blocks,
    private readonly onLogs: (logs: RawLog[]) => void,
  ) {}

  async send(call: Call, hash?: Hex): Promise<Transaction> {
    const executed = await this.engine.execute(call);
    const transaction: Transaction = {
      ...executed,
      call,
      hash: hash ?? keccak256(concatHex([call.from, numberToHex(executed.nonce), call.data])),
      index: this.transactionsIn(executed.block.number).length,
    };
    this.transactions.set(transaction.hash, transaction);
    this.onLogs(executed.logs);
    return transaction;
  }

  /** What the call would do to the latest state. */
  simulate(call: Call): Promise<CallResult> {
    return this.engine.simulate(call);
  }

  nonceOf = (address: Hex) => this.engine.nonceOf(address);

  transaction(hash: Hex): Transaction | undefined {
    return this.transactions.get(hash);
  }

  transactionsIn(blockNumber: bigint): Transaction[] {
    return [...this.transactions.values()].filter(({ block }) => block.number === blockNumber);
  }
}
