import { control } from '../harness/sandbox';
import { tavioHttpClient } from '@/core/api';

/** What a vote of the signed-in person with that many tokens carries. */
export async function fabricateVote(vunoAmount: number) {
  const { data } = await tavioHttpClient<{ voteData: string }>({
    url: '/bff/v3/solvane-poll/1/fabricate-vote',
    method: 'POST',
    data: { choiceId: 0, vunoAmount },
  });
  return { vunoTokenId: 1, vunoAmountToSpend: vunoAmount, ...data };
}

/** The token id of a card that the person has just been given. */
export async function giveCard(to: string): Promise<number> {
  const { tokenIds } = await control<{ tokenIds: number[] }>('POST', 'cards', { to });
  return tokenIds[0]!;
}
