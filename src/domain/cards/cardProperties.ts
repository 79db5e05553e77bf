import type { Vossel } from './records';

type LoggedCard = Pick<Vossel, 'member' | 'collectionNo' | 'class' | 'season'>;

/** What an analytics event tells about the card that it is about. */
export const cardProperties = (card: LoggedCard) => ({
  vossel_member: card.member,
  vossel_collectionNo: card.collectionNo,
  vossel_class: card.class,
  vossel_season: card.season,
});

/** The same for an event about two cards. */
export const pairProperties = (card: LoggedCard, next: LoggedCard) => ({
  ...cardProperties(card),
  next_vossel_member: next.member,
  next_vossel_collectionNo: next.collectionNo,
  next_vossel_class: next.class,
  next_vossel_season: next.season,
});
