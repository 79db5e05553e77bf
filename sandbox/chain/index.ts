import { serverAccounts, type Address, type Hex } from './accounts';
import { Blocks } from './blocks';
import { Ledger, type CardTransfer } from './ledger';
import { answerRpc } from './rpc';
import type { ChainSeed } from './seed';
import type { Ballot } from './vote';

export interface NewCard {
  tokenId: number;
  to: string;
  /** Welcome cards and event rewards stay with their owner. */
  transferable?: boolean;
  /** Fan tokens that come with the card. */
  vuno?: { vunoTokenId: number; amount: number };
}

/**
 * The chain that cards and fan tokens live on. Reading who owns what is immediate. The EVM starts
 * with the first request or transaction, because loading it takes longer than the rest of the
 * sandbox together.
 */
export class Chain {
  private readonly blocks: Blocks;
  private readonly ledger: Ledger;
  private readonly listeners: ((transfer: CardTransfer) => void)[] = [];
  private running?: ReturnType<Chain['start']>;

  constructor(
    private readonly now: () => number,
    private readonly seed: ChainSeed,
  ) {
    this.blocks = new Blocks(now);
    this.ledger = new Ledger(seed);
  }

  ownerOf(tokenId: number): Address | undefined {
    return this.ledger.ownerOf(tokenId);
  }

  /** Token ids, the latest received last. */
  cardsOf(owner: string): number[] {
    return this.ledger.cardsOf(addressOf(owner));
  }

  vunoBalance(owner: string, vunoTokenId: number): number {
    return this.ledger.vunoBalance(addressOf(owner), vunoTokenId);
  }

  /** The votes of a poll, oldest first. */
  votesIn(vunoTokenId: number, pollId: number) {
    return this.ledger.votes.filter(
      (vote) => vote.vunoTokenId === vunoTokenId && vote.pollId === pollId,
    );
  }

  /** Calls back after each mint and each transfer of a card. */
  onCardTransfer(listener: (transfer: CardTransfer) => void): void {
    this.listeners.push(listener);
  }

  async mintCard({ tokenId, to, transferable = true, vuno }: NewCard): Promise<void> {
    const chain = await this.ready();
    if (vuno) {
      const tokens = { tokenId: vuno.vunoTokenId, amount: vuno.amount, data: '0x' };
      await chain.operate('VosselMinter', 'mintWithVuno', [to, { tokenId, transferable }, tokens]);
    } else {
      await chain.operate('VosselMinter', 'mintOnlyVossel', [to, tokenId, transferable]);
    }
  }

  /** Hands over a card that the server's operator has held since it was minted. */
  async handOver({ tokenId, to, vuno }: Required<Omit<NewCard, 'transferable'>>): Promise<void> {
    const { operate } = await this.ready();
    await operate('VosselV1', 'safeTransferFrom', [serverAccounts.operator.address, to, tokenId]);
    await operate('VunoMinter', 'mint', [to, vuno.vunoTokenId, vuno.amount, '0x']);
  }

  /** Binds a card to its owner, or sets it free. */
  async setTransferable(tokenId: number, transferable: boolean): Promise<void> {
    await (await this.ready()).operate('VosselV1', 'setTransferable', [tokenId, transferable]);
  }

  /** The vote data that the voter's wallet sends along with the tokens. */
  async fabricateVote(ballot: Omit<Ballot, 'voter'> & { voter: string }): Promise<Hex> {
    return (await this.ready()).ballots.fabricate({ ...ballot, voter: addressOf(ballot.voter) });
  }

  /** Opens the votes of a poll that has ended, and burns the tokens that were spent on it. */
  async countPoll(vunoTokenId: number, pollId: number): Promise<void> {
    const { ballots, operate } = await this.ready();
    const opened = this.votesIn(vunoTokenId, pollId).flatMap(({ candidate, hash }) =>
      hash ? { votedCandidateId: candidate, salt: ballots.open(hash).salt } : [],
    );
    if (opened.length > 0) await operate('SolvaneV1', 'reveal', [vunoTokenId, pollId, opened, 0]);
    await operate('SolvaneV1', 'finalize', [vunoTokenId, pollId]);
  }

  /** Answers a JSON-RPC request that came through the app's server, which also sends transactions. */
  async relay(request: unknown): Promise<unknown> {
    return answerRpc((await this.ready()).relayMethods, request);
  }

  /** Answers a JSON-RPC request of the public endpoint. */
  async answer(request: unknown): Promise<unknown> {
    return answerRpc((await this.ready()).publicMethods, request);
  }

  /** Adds blocks at once, in place of waiting for them. */
  mine(count: number): void {
    this.blocks.mine(count);
  }

  /** Resolves when the EVM runs. */
  ready() {
    return (this.running ??= this.start());
  }

  private async start() {
    const { runChain } = await import('./running');
    return runChain({
      seed: this.seed,
      blocks: this.blocks,
      ledger: this.ledger,
      now: this.now,
      onCardTransfer: (transfer) => this.listeners.forEach((listener) => listener(transfer)),
    });
  }
}

const addressOf = (text: string) => text.toLowerCase() as Address;
