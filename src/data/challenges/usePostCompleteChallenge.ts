import { useMutation } from '@tanstack/react-query';
import { getChallenge, type ChallengeStageBody } from '@/domain/challenges';

/** Reports a stage as done, once: callers read from a 409 that it was done before. */
export function usePostCompleteChallenge() {
  const { mutateAsync: postCompleteChallenge } = useMutation({
    mutationFn: async ({ id, body }: { id: string; body: ChallengeStageBody }) =>
      (await getChallenge().challengeControllerCompleteChallengeStage(id, body)).data,
  });
  return { postCompleteChallenge };
}
