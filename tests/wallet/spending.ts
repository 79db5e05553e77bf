import { control } from '../harness/sandbox';
import { getSolvane } from '@/container/votes/data/votesApi';

/** What a vote of the signed-in person with that many tokens carries. */
export async function fabricateVote(vunoAmount: number) {
  const vote = { choiceId: 70_011, vunoAmount };
  const { data } = await getSolvane().solvaneControllerFabricateVote(7001, vote);
  return { vunoTokenId: 1, vunoAmountToSpend: vunoAmount, ...data };
}

/** The token id of a card that the person has just been given. */
export async function giveCard(to: string): Promise<number> {
  const { tokenIds } = await control<{ tokenIds: number[] }>('POST', 'cards', { to });
  return tokenIds[0]!;
}
