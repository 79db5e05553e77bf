import { BallotBox } from './ballotBox';
import type { Blocks } from './blocks';
import { operatorCall } from './contracts/calls';
import { Engine } from './engine';
import { readEvents } from './events';
import { writeGenesis } from './genesis';
import type { CardTransfer, Ledger } from './ledger';
import { readingMethods, relayMethods } from './methods';
import { Node } from './node';
import type { ChainSeed } from './seed';

interface Parts {
  seed: ChainSeed;
  blocks: Blocks;
  ledger: Ledger;
  now: () => number;
  onCardTransfer: (transfer: CardTransfer) => void;
}

/** Starts the EVM with the contracts on it. */
export async function runChain({ seed, blocks, ledger, now, onCardTransfer }: Parts) {
  const engine = await Engine.start(blocks);
  await writeGenesis(engine, seed);

  const ballots = new BallotBox();
  const node = new Node(engine, blocks, (logs) =>
    readEvents(logs, {
      card: (transfer) => {
        ledger.moveCard(transfer);
        onCardTransfer(transfer);
      },
      tokens: (transfer) => ledger.moveTokens(transfer),
      vote: (hash) => ledger.votes.push({ ...ballots.open(hash), hash, at: now() }),
    }),
  );

  return {
    ballots,
    publicMethods: readingMethods(node),
    relayMethods: relayMethods(node),
    /** Sends a transaction of the server's operator. */
    async operate(...call: Parameters<typeof operatorCall>): Promise<void> {
      const { reverted, data } = await node.send(operatorCall(...call));
      if (reverted) throw new Error(`${call[0]} refuses ${call[1]}: ${data}`);
    },
  };
}
