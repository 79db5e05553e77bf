import { keccak256, toHex } from 'viem';
import { serverAccounts, type Address } from './accounts';
import { contracts } from './contracts/addresses';
import { deployment, operatorCall, type ContractName } from './contracts/calls';
import type { Call, Engine } from './engine';
import type { ChainSeed, PollSeed } from './seed';

const MINTER_ROLE = keccak256(toHex('MINTER_ROLE'));

/** Deploys the contracts and hands out what the seed says. */
export async function writeGenesis(engine: Engine, seed: ChainSeed) {
  const run = async (call: Call) => {
    const result = await engine.execute(call);
    if (result.reverted) throw new Error(`The chain refuses its first state: ${result.data}`);
    return result;
  };
  const deploy = async (name: ContractName, args?: unknown[]) => {
    const { createdAddress } = await run(deployment(name, args));
    if (createdAddress !== contracts[name]) {
      throw new Error(`${name} stands at ${createdAddress}, not at ${contracts[name]}`);
    }
  };

  await deploy('VunoV1');
  await deploy('VosselV1', rowsOfCards(seed.cards));
  await deploy('SolvaneV1');
  await deploy('VunoMinter', [contracts.VunoV1]);
  await deploy('VosselMinter', [contracts.VosselV1, contracts.VunoV1]);

  await run(operatorCall('VunoV1', 'initialize', ['']));
  await run(operatorCall('VunoV1', 'grantRole', [MINTER_ROLE, contracts.VunoMinter]));
  await run(operatorCall('VunoV1', 'grantRole', [MINTER_ROLE, contracts.VosselMinter]));
  await run(operatorCall('VosselV1', 'grantRole', [MINTER_ROLE, contracts.VosselMinter]));
  const voteSigner = serverAccounts.voteSigner.address;
  await run(operatorCall('SolvaneV1', 'initialize', [contracts.VunoV1, voteSigner]));

  const grants = seed.tokens.map(({ owner, vunoTokenId, amount }) => ({
    to: owner,
    tokenId: vunoTokenId,
    amount,
    data: '0x',
  }));
  await run(operatorCall('VunoMinter', 'mintMultiple', [grants]));
  for (const poll of seed.polls) await run(operatorCall('SolvaneV1', 'createPoll', pollOf(poll)));
}

/** The card contract's first cards: rows of cards with one owner, and the cards that are bound. */
function rowsOfCards(cards: ChainSeed['cards']): [number, Address[], number[], number[]] {
  const first = cards[0]?.tokenId ?? 1;
  const owners: Address[] = [];
  const amounts: number[] = [];
  const bound: number[] = [];
  cards.forEach(({ tokenId, owner, transferable = true }, index) => {
    if (tokenId !== first + index) throw new Error(`Card ${first + index} is missing`);
    if (owners.at(-1) === owner) amounts[amounts.length - 1]! += 1;
    else {
      owners.push(owner);
      amounts.push(1);
    }
    if (!transferable) bound.push(tokenId);
  });
  return [first, owners, amounts, bound];
}

const seconds = (milliseconds: number) => Math.floor(milliseconds / 1000);

function pollOf(poll: PollSeed) {
  return [
    poll.vunoTokenId,
    poll.pollId,
    poll.title,
    poll.candidates,
    seconds(poll.startAt),
    seconds(poll.endAt),
    poll.minimumAmount ?? 1,
    1, // tokens are spent one by one
  ];
}
