import type { ChallengeClaimReward, ChallengeListRes } from '@/domain/challenges';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { cardRecord } from '../world/cardRecord';
import { dailyReward } from '../world/dailyAttendances';
import { followReward, isCompleted, networksOf } from '../world/followChallenges';
import { giveCard } from '../world/giveCard';
import type { Person } from '../world/people';

const CHALLENGES = '/bff/v3/challenges';

/** What fans do for a card: check in each day, and follow the artist's accounts. */
const challenges: Feature = ({ world, routes, url }) => {
  const { dailyAttendances, followChallenges } = world;

  const reward = async (person: Person, collectionId: string) => {
    const card = await giveCard(world, person, collectionId, { boundBy: 'challenge-reward' });
    const { tokenId, tokenAddress, ...collection } = cardRecord(card, url);
    const answer: ChallengeClaimReward = { claimedTokenId: tokenId, collection };
    return { card, answer };
  };

  routes.get(CHALLENGES, ({ person, query }): ChallengeListRes => {
    const challenge = followChallenges.of(person, requireArtist(query.get('artistId')).id);
    const stages = networksOf(challenge).map((name) => ({
      name,
      completed: challenge.followed.has(name),
    }));
    const { id, isClaimed } = challenge;
    return {
      featured: [{ id, completed: isCompleted(challenge), stages, reward: { claimed: isClaimed } }],
    };
  });

  routes.post(`${CHALLENGES}/:id/complete`, ({ person, params, body }) => {
    const stage = String(body.stageName);
    const following = followChallenges.byId(person, params.id!);
    const attendance = dailyAttendances.byId(person, params.id!);
    if (following) followChallenges.follow(following, stage);
    else if (attendance) dailyAttendances.checkIn(attendance, stage);
    else throw new ApiError(404, 'CHALLENGE_NOT_FOUND');
    return {};
  });

  routes.post(`${CHALLENGES}/:id/claim-reward`, async ({ person, params, body }) => {
    const following = followChallenges.byId(person, params.id!);
    if (following) {
      if (!isCompleted(following)) throw new ApiError(400, 'BAD_REQUEST');
      if (following.isClaimed) throw new ApiError(409, 'BAD_REQUEST');
      following.isClaimed = true;
      return (await reward(person, followReward(following))).answer;
    }

    const attendance = dailyAttendances.byId(person, params.id!);
    if (!attendance) throw new ApiError(404, 'CHALLENGE_NOT_FOUND');
    const day = String(body.stageName);
    if (!attendance.checkIns.has(day)) throw new ApiError(400, 'BAD_REQUEST');
    if (attendance.checkIns.get(day)) throw new ApiError(409, 'BAD_REQUEST');
    const { card, answer } = await reward(person, dailyReward(attendance, day));
    attendance.checkIns.set(day, card);
    return answer;
  });
};
export default challenges;
