export interface Block {
  number: bigint;
  /** Seconds. */
  timestamp: bigint;
}

const BLOCK_MS = 300;

/**
 * The height of the chain follows from the time that has passed, so that blocks keep coming without
 * a timer. A block's own time is the server's, which people may move.
 */
export class Blocks {
  private readonly startedAt = performance.now();
  private extra = 0;

  constructor(private readonly now: () => number) {}

  get height(): bigint {
    return BigInt(1 + this.extra + Math.floor((performance.now() - this.startedAt) / BLOCK_MS));
  }

  /** Lets a test have its confirmations at once. */
  mine(count: number): void {
    this.extra += count;
  }

  at(number: bigint): Block {
    const age = Number(this.height - number) * BLOCK_MS;
    return { number, timestamp: BigInt(Math.floor((this.now() - age) / 1000)) };
  }

  get latest(): Block {
    return this.at(this.height);
  }
}
