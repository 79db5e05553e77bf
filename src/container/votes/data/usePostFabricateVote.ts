import { useMutation } from '@tanstack/react-query';
import type { PollChoice } from '@/domain/votes';
import { getSolvane } from './votesApi';

interface VoteRequest {
  pollId: number;
  choiceId: PollChoice['id'];
  vunoAmount: number;
}

/** Has the server make a vote, which the wallet then sends along with the tokens. */
export function usePostFabricateVote() {
  const { mutateAsync: postFabricateVote } = useMutation({
    mutationFn: async ({ pollId, ...vote }: VoteRequest) =>
      (await getSolvane().solvaneControllerFabricateVote(pollId, vote)).data.voteData,
  });
  return { postFabricateVote };
}
