/*
 * Lists what a person has earned at events for one artist and lets them claim all open rewards in
 * one request. The rewards are created once, when the feature is set up, and the routes share
 * those objects through rewardsOf. Claiming sets a flag on them, which moves a reward from open to
 * requested for later requests, while the cards themselves follow in the background.
 */
import type { EventRewardClaimItem, EventRewardPage } from '@/domain/eventRewards';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import type { ApiRequest } from '../http/router';
import { requireArtist } from '../world/artists';
import { picturesOf } from '../world/cardRecord';
import { collectionById } from '../world/cards';
import { giveCard } from '../world/giveCard';
import type { Person } from '../world/people';
import { earnEventRewards, type EventReward } from '../world/seed/eventRewards';

const EVENT_REWARDS = '/bff/v3/event-rewards';

/** Cards that people have earned at events, and get once they ask for them. */
const eventRewards: Feature = ({ world, routes, url }) => {
  const rewards = earnEventRewards(world.clock);

  const rewardsOf = (person: Person, artistId: string | null) => {
    const artist = requireArtist(artistId);
    // A reward that ran out unclaimed is in neither list below, so it disappears from the pages; a
    // claimed one stays, whatever its end.
    const own = rewards.filter((one) => one.email === person.email && one.artistId === artist.id);
    return {
      open: own.filter((one) => !one.isClaimed && Date.parse(one.endedAt) > world.clock.now()),
      requested: own.filter(({ isClaimed }) => isClaimed),
    };
  };

  const toRecord = (request: ApiRequest, reward: EventReward): EventRewardClaimItem => ({
    id: reward.id,
    title: textFor(request, reward.title),
    category: textFor(request, reward.category),
    thumbnailImage: picturesOf(collectionById(reward.collectionId), url).thumbnailImage,
    isClaimed: reward.isClaimed,
    endedAt: reward.endedAt,
  });

  const sendCards = async (person: Person, requested: EventReward[]) => {
    for (const { collectionId } of requested) await giveCard(world, person, collectionId);
  };

  routes.get(EVENT_REWARDS, (request): EventRewardPage => {
    const { person, query } = request;
    const { open, requested } = rewardsOf(person, query.get('artistName'));
    const size = Number(query.get('size') ?? 30);
    // Pages count from 1 and lower numbers are raised to 1: page 2 at size 30 starts at index 30.
    const start = (Math.max(1, Number(query.get('page') ?? 1)) - 1) * size;
    return {
      items: [...open, ...requested]
        .slice(start, start + size)
        .map((one) => toRecord(request, one)),
      claimCount: open.length,
    };
  });

  routes.post(EVENT_REWARDS, ({ person, query }) => {
    const { open } = rewardsOf(person, query.get('artistName'));
    if (open.length === 0) throw new ApiError(400, 'BAD_REQUEST');
    // Marked before any card is sent, so a second request finds nothing open and gets the 400
    // above instead of a second set of cards.
    for (const reward of open) reward.isClaimed = true;
    // They arrive one after another, when the answer has long been given.
    void sendCards(person, open);
    return {};
  });

  routes.get(`${EVENT_REWARDS}/check`, ({ person, query }) => ({
    isClaimable: rewardsOf(person, query.get('artistId')).open.length > 0,
  }));
};
export default eventRewards;
