import type { ArtistGroup, Season } from '../../world/artists';
import { pathOf, type CardCollection } from '../../world/cards';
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
});

/** The card of a whole group, which unit grids give: its id and what is drawn. */
export const unitSubjectOf = (
  { id, title, category, colour, members }: ArtistGroup,
  season: Season,
): [string, CardSubject] => [
  pathOf(id, season.title, 'unit', '501D'),
  {
    artist: id,
    category,
    season: season.title,
    member: title,
    class: 'Unit',
    no: '501D',
    colour,
    seasonColour: season.primaryColor,
    members: members.map(({ name }) => name),
  },
];
