import { useMutation } from '@tanstack/react-query';
import { getChallenge, type ChallengeStageBody } from '@/domain/challenges';

/** Fetches the card of a finished challenge, or of one of its stages. It is asked for up to four times. */
export function usePostChallengeClaimReward() {
  const { mutateAsync: postChallengeClaimReward } = useMutation({
    mutationFn: async ({ id, body }: { id: string; body?: ChallengeStageBody }) =>
      (await getChallenge().challengeControllerClaimChallengeReward(id, body)).data,
    retry: 3,
    retryDelay: (failures) => 500 * 2 ** failures,
  });
  return { postChallengeClaimReward };
}
