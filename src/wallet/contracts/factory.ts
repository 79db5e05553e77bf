import {
  decodeFunctionResult,
  encodeFunctionData,
  getContract,
  type Abi,
  type Address,
  type Client,
  type Hash,
  type Hex,
} from 'viem';
import { deployContract, encodeDeployData } from 'viem/zksync';

/** Encodes calls and reads answers of one contract. */
export const createInterface = <const abi extends Abi>(abi: abi) => ({
  abi,
  encodeFunctionData: (functionName: string, args: readonly unknown[] = []): Hex =>
    encodeFunctionData({ abi: abi as Abi, functionName, args }),
  decodeFunctionResult: (functionName: string, data: Hex): unknown =>
    decodeFunctionResult({ abi: abi as Abi, functionName, data }),
});

type ContractInterface = ReturnType<typeof createInterface>;
type Overrides = Record<string, unknown>;

/** The network's system contract that puts new contracts on the chain. */
const CONTRACT_DEPLOYER: Address = '0x0000000000000000000000000000000000008006';

/** Puts new contracts on the chain, signed by one account. */
export class ContractFactory {
  constructor(
    readonly contractInterface: ContractInterface,
    readonly bytecode: Hex | undefined,
    readonly signer: Client,
  ) {}

  /** Takes the constructor's arguments in order and, after them, fields to add to the transaction. */
  getDeployTransaction(...given: unknown[]) {
    const { abi, bytecode, args, overrides } = this.deployment(given);
    const data = encodeDeployData({ abi, bytecode, args, deploymentType: 'create' });
    return { ...overrides, to: CONTRACT_DEPLOYER, data, factoryDeps: [bytecode] };
  }

  /** Resolves with the hash of the transaction. */
  async deploy(...given: unknown[]): Promise<Hash> {
    const { overrides, ...deployment } = this.deployment(given);
    return deployContract(this.signer, { ...overrides, ...deployment } as never);
  }

  connect(signer: Client): ContractFactory {
    return new ContractFactory(this.contractInterface, this.bytecode, signer);
  }

  private deployment(given: unknown[]) {
    const { abi } = this.contractInterface;
    if (!this.bytecode) {
      throw new Error(
        'This build holds no deploy bytecode for the contract. Pass it to the factory.',
      );
    }
    const constructor = abi.find(({ type }) => type === 'constructor');
    const count = (constructor as { inputs?: readonly unknown[] } | undefined)?.inputs?.length ?? 0;
    return {
      abi,
      bytecode: this.bytecode,
      args: given.slice(0, count),
      overrides: (given[count] ?? {}) as Overrides,
    };
  }
}

/** The factory of a contract that this app only knows by its interface. */
export const interfaceFactory = <const abi extends Abi>(abi: abi) => ({
  abi,
  createInterface: () => createInterface(abi),
  /** A handle on the contract that stands at the address. */
  connect: (address: Address, client: Client) => getContract({ abi, address, client }),
});

/**
 * The factory of a contract that can be deployed, once its maker's bytecode is at hand: here, or
 * passed along with the interface and the signer.
 */
export function deployableFactory<const abi extends Abi>(abi: abi, bytecode?: Hex) {
  return class extends ContractFactory {
    static readonly abi = abi;
    static readonly bytecode = bytecode;
    static readonly createInterface = () => createInterface(abi);
    static readonly connect = interfaceFactory(abi).connect;

    constructor(...given: [signer: Client] | ConstructorParameters<typeof ContractFactory>) {
      if (given.length === 1) super(createInterface(abi), bytecode, given[0]);
      else super(...given);
    }
  };
}
