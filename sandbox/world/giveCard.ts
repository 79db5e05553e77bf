import type { World } from '.';
import type { Card, Issue } from './cards';
import { requireArtist } from './artists';
import type { Person } from './people';

/** Prints a new copy and mints it for the person, together with the tokens that come with it. */
export async function giveCard(
  { cards, chain }: World,
  person: Person,
  collectionId: string,
  issue: Issue = {},
): Promise<Card> {
  const card = cards.issue(collectionId, issue);
  const { artist, vunoAmount } = card.collection;
  await chain.mintCard({
    tokenId: card.tokenId,
    to: person.address,
    transferable: !card.boundBy,
    vuno: { vunoTokenId: requireArtist(artist.name).vunoTokenId, amount: vunoAmount },
  });
  return card;
}
