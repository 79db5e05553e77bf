import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';
import { cardRecord } from '../world/cardRecord';
import { giveCard } from '../world/giveCard';

/** One card of each artist for whoever follows them for the first time. */
const welcomeCards: Feature = ({ world, routes, url }) => {
  routes.post('/bff/v3/vossel/welcome', async ({ person }) => {
    const greeting = Object.keys(person.following)
      .filter((id) => !person.welcomed.includes(id))
      .map(requireArtist);
    // Before the chain answers, so that a second request at the same time gets no second card.
    person.welcomed.push(...greeting.map(({ id }) => id));

    const vossels = [];
    for (const artist of greeting) {
      const season = artist.seasons.at(-1)!.title;
      const member = artist.members[person.id % artist.members.length]!.name;
      const collectionId = [artist.id, season, member, '101D'].join('-').toLowerCase();
      const card = await giveCard(world, person, collectionId, { boundBy: 'welcome-vossel' });
      vossels.push(cardRecord(card, url));
    }
    return { vossels };
  });
};
export default welcomeCards;
