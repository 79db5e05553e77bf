import type { EventRewardsRes } from '@/domain/eventRewards';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { requireArtist } from '../world/artists';
import { giveCard } from '../world/giveCard';
import type { Person } from '../world/people';
import { firstEventRewards } from '../world/seed/eventRewards';

const PATH = '/bff/v3/event-rewards';

/** Cards that people may ask for because they have been at an event. */
const eventRewards: Feature = ({ world, routes, url }) => {
  const rewards = firstEventRewards(world.clock);

  const rewardsOf = ({ email }: Person, artistId: string | null) =>
    email === 'fan@tavio.test' && requireArtist(artistId).id === 'vellora' ? rewards : [];
  const openOnes = (person: Person, artistId: string | null) =>
    rewardsOf(person, artistId).filter(
      ({ isClaimed, endedAt }) => !isClaimed && Date.parse(endedAt) > world.clock.now(),
    );

  routes.get(PATH, (request): EventRewardsRes => {
    const { person, query } = request;
    const artistId = query.get('artistName');
    const open = openOnes(person, artistId);
    const claimed = rewardsOf(person, artistId).filter(({ isClaimed }) => isClaimed);
    const size = Number(query.get('size') ?? 30);
    const start = (Number(query.get('page') ?? 1) - 1) * size;
    return {
      items: [...open, ...claimed].slice(start, start + size).map((reward) => ({
        id: reward.id,
        title: textFor(request, reward.title),
        category: textFor(request, reward.category),
        thumbnailImage: url + reward.card.thumbnailImage,
        isClaimed: reward.isClaimed,
        endedAt: reward.endedAt,
      })),
      claimCount: open.length,
    };
  });

  routes.post(PATH, ({ person, query }) => {
    const asked = openOnes(person, query.get('artistName'));
    if (asked.length === 0) throw new ApiError(400, 'BAD_REQUEST');
    for (const reward of asked) reward.isClaimed = true;
    // They arrive one after the other, and nobody waits for them.
    void (async () => {
      for (const { card } of asked) {
        await giveCard(world, person, card.collectionId, { boundBy: 'challenge-reward' });
      }
    })();
  });

  routes.get(`${PATH}/check`, ({ person, query }) => ({
    isClaimable: openOnes(person, query.get('artistId')).length > 0,
  }));
};
export default eventRewards;
