import { requireArtist } from '../../world/artists';
import type { CardCollection } from '../../world/cards';
import type { CardSubject } from './cardStock';

/** What the studio draws of a card design. */
export const subjectOf = (card: CardCollection): CardSubject => ({
  artist: card.artist.name,
  category: card.artist.category,
  season: card.season,
  member: card.member,
  class: card.class,
  no: card.collectionNo,
  colour: card.accentColor,
  seasonColour: card.backgroundColor,
  ...(card.class === 'Unit' && {
    members: requireArtist(card.artist.name).members.map(({ name }) => name),
  }),
});
