/*
 * Lists challenges, completes their stages and claims their rewards. The last two share `post`,
 * which builds the address from the challenge's id and the name of the action.
 */
import { tavioHttpClient } from '@/core/api';
import type { ChallengeClaimReward, ChallengeListRes, ChallengeStageBody } from './records';

const CHALLENGES = '/bff/v3/challenges';

/**
 * Encoding keeps the id within one path segment: "a/b" is sent as "a%2Fb".
 */
const post = <Body>(id: string, action: string, data?: ChallengeStageBody) =>
  tavioHttpClient<Body>({
    method: 'POST',
    url: `${CHALLENGES}/${encodeURIComponent(id)}/${action}`,
    data,
    headers: { 'Content-Type': 'application/json' },
  });

/** The server's operations on challenges that give a card: the daily check-in, and following an artist. */
export const getChallenge = () => ({
  challengeControllerListChallenges: (params: { artistId?: string }) =>
    tavioHttpClient<ChallengeListRes>({ method: 'GET', url: CHALLENGES, params }),
  challengeControllerCompleteChallengeStage: (id: string, data: ChallengeStageBody) =>
    post<unknown>(id, 'complete', data),
  // The stage may be left out here, unlike when completing one; the request then has no data.
  challengeControllerClaimChallengeReward: (id: string, data?: ChallengeStageBody) =>
    post<ChallengeClaimReward>(id, 'claim-reward', data),
});
