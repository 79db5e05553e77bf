import type { Chain } from '../chain';
import { ApiError } from '../http/errors';
import type { Card, Cards } from './cards';
import type { Person } from './people';

/** Where to find out what people own. */
export interface Holdings {
  chain: Chain;
  cards: Cards;
}

/** Somebody's cards of an artist, the latest received first. */
export const ownedCards = ({ chain, cards }: Holdings, person: Person, artistId: string): Card[] =>
  chain
    .cardsOf(person.address)
    .map((tokenId) => cards.all.get(tokenId)!)
    .filter(({ collection }) => collection.artist.name === artistId)
    .reverse()
    .sort((one, other) => Date.parse(other.receivedAt) - Date.parse(one.receivedAt));

/** The card with this token id, which has to be the person's own. */
export function requireOwnCard(
  { chain, cards }: Holdings,
  person: Person,
  tokenId: unknown,
  code = 'VOSSEL_NOT_FOUND',
): Card {
  const card = cards.all.get(Number(tokenId));
  const isOwn = card && chain.ownerOf(card.tokenId)?.toLowerCase() === person.address.toLowerCase();
  if (!isOwn) throw new ApiError(404, code);
  return card;
}
