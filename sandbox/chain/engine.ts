import { createEVM, type EVMResult } from '@ethereumjs/evm';
import { createAddressFromString, hexToBytes, bytesToHex } from '@ethereumjs/util';
import { inOrder } from '@/utils/inOrder';
import type { Address, Hex } from './accounts';
import type { Block, Blocks } from './blocks';

export interface Call {
  from: Address;
  /** Without one, the data is the code of a new contract. */
  to?: Address;
  data: Hex;
  value?: bigint;
  gas?: bigint;
  /** Refused unless it is the sender's next one. */
  nonce?: bigint;
}

export class WrongNonceError extends Error {
  constructor(given: bigint, next: bigint) {
    super(`nonce too ${given < next ? 'low' : 'high'}: next nonce ${next}, tx nonce ${given}`);
  }
}

export interface RawLog {
  address: Address;
  topics: Hex[];
  data: Hex;
}

export interface CallResult {
  reverted: boolean;
  /** The returned data, or the reason of the revert. */
  data: Hex;
  gasUsed: bigint;
  logs: RawLog[];
  createdAddress?: Address;
}

export interface Executed extends CallResult {
  /** How often the sender had sent before. */
  nonce: bigint;
  block: Block;
}

export const BLOCK_GAS_LIMIT = 100_000_000n;

/** The EVM keeps one state, so calls run strictly one after the other. */
export class Engine {
  private readonly next = inOrder();

  private constructor(
    private readonly evm: Awaited<ReturnType<typeof createEVM>>,
    private readonly blocks: Blocks,
  ) {}

  static async start(blocks: Blocks) {
    return new Engine(await createEVM(), blocks);
  }

  /** Runs the call and keeps what it changed, together with the sender's next nonce. */
  execute(call: Call): Promise<Executed> {
    return this.next(async () => {
      const nonce = await this.readNonce(call.from);
      if (call.nonce !== undefined && call.nonce !== nonce) {
        throw new WrongNonceError(call.nonce, nonce);
      }
      const block = this.blocks.latest;
      return { ...(await this.run(call, block)), nonce, block };
    });
  }

  /** Runs the call and forgets what it changed. */
  simulate(call: Call): Promise<CallResult> {
    return this.next(async () => {
      await this.evm.stateManager.checkpoint();
      try {
        return await this.run(call, this.blocks.latest);
      } finally {
        await this.evm.stateManager.revert();
      }
    });
  }

  nonceOf(address: Address): Promise<bigint> {
    return this.next(() => this.readNonce(address));
  }

  private async readNonce(address: Address): Promise<bigint> {
    const account = await this.evm.stateManager.getAccount(createAddressFromString(address));
    return account?.nonce ?? 0n;
  }

  private async run(call: Call, block: Block): Promise<CallResult> {
    const result = await this.evm.runCall({
      caller: createAddressFromString(call.from),
      to: call.to && createAddressFromString(call.to),
      data: hexToBytes(call.data),
      value: call.value,
      gasLimit: call.gas ?? BLOCK_GAS_LIMIT,
      block: { header: { ...emptyHeader, ...block } },
    });
    // Each transaction starts with cold storage.
    this.evm.journal.cleanJournal();
    this.evm.stateManager.originalStorageCache.clear();
    return resultOf(result);
  }
}

const emptyHeader = {
  coinbase: createAddressFromString(`0x${'00'.repeat(20)}`),
  difficulty: 0n,
  prevRandao: new Uint8Array(32),
  gasLimit: BLOCK_GAS_LIMIT,
  baseFeePerGas: 0n,
  slotNumber: 0n,
  getBlobGasPrice: () => undefined,
};

function resultOf({ execResult, createdAddress }: EVMResult): CallResult {
  return {
    reverted: execResult.exceptionError !== undefined,
    data: bytesToHex(execResult.returnValue),
    gasUsed: execResult.executionGasUsed,
    logs: (execResult.logs ?? []).map(([address, topics, data]) => ({
      address: bytesToHex(address),
      topics: topics.map(bytesToHex),
      data: bytesToHex(data),
    })),
    createdAddress: createdAddress?.toString() as Address | undefined,
  };
}
