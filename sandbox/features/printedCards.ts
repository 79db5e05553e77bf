/*
 * Lets a fan claim a printed card by its serial, and lists the codes that the sandbox can hold
 * before a camera. A claim looks the card up, checks its owner, and has the chain hand the card
 * over together with its vuno. While that runs, the claims map stands in for the chain, which
 * doesn't name the new owner yet. Both claim routes share the same lookup and ownership check.
 */
import type { ClaimTargetVosselDto } from '@/domain/cards';
import { serverAccounts } from '../chain/accounts';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import type { ApiRequest } from '../http/router';
import { coverPicture } from '../assets/albumCovers';
import { requireArtist } from '../world/artists';
import { cardRecord, picturesOf } from '../world/cardRecord';
import type { Card } from '../world/cards';
import type { Person } from '../world/people';
import { albumCodes } from '../world/seed/albums';

const CLAIM = '/bff/v3/vossel-claim/:serial';
const SHOP = 'https://tavio.test';

/** Cards on paper: whoever scans one first, owns it. */
const printedCards: Feature = ({ world, routes, url }) => {
  const { cards, chain, codeGuesses } = world;
  // Holds the claims on their way: a card is here from the accepted claim until the chain has
  // handed it over.
  const claims = new Map<Card, Person>();

  // The filter is what allows print! wherever these cards are used.
  const printed = () => [...cards.all.values()].filter(({ print }) => print);

  // The search runs inside codeGuesses.lookUp under the name of the person asking, so a wrong
  // serial throws its 404 from within that call. Searching outside it would bypass codeGuesses.
  const cardBehind = ({ person, params }: ApiRequest) =>
    codeGuesses.lookUp(person, () => {
      const card = printed().find(({ print }) => print!.serial === params.serial);
      if (!card) throw new ApiError(404, 'NOT_FOUND');
      return card;
    });
  /** Fails for a card that is somebody else's. */
  const isClaimed = (card: Card, person: Person) => {
    // The chain takes its time.
    const owner = claims.get(card)?.address ?? chain.ownerOf(card.tokenId);
    // A card that the operator still holds is free. A claim under way is looked at before the
    // chain, so during the handover the claimer gets true and everybody else a 403.
    if (owner === serverAccounts.operator.address) return false;
    if (owner !== person.address) throw new ApiError(403, 'FORBIDDEN');
    return true;
  };

  routes.get(CLAIM, (request) => ({ isClaimed: isClaimed(cardBehind(request), request.person) }));

  routes.post(CLAIM, async (request): Promise<{ vossel: ClaimTargetVosselDto }> => {
    const card = cardBehind(request);
    const { tokenId, collection, print } = card;
    // A card the fan already owns can't be claimed again. For somebody else's card, isClaimed has
    // thrown by itself.
    if (isClaimed(card, request.person)) throw new ApiError(403, 'FORBIDDEN');
    // Nothing is awaited between the check and this line, so two requests for one card can't both
    // pass. Moving it below the handover would open that gap.
    claims.set(card, request.person);
    const { vunoTokenId } = requireArtist(collection.artist.name);
    await chain.handOver({
      tokenId,
      to: request.person.address,
      vuno: { vunoTokenId, amount: print!.vuno },
    });
    // From here on the chain names the new owner, and isClaimed can ask it directly.
    claims.delete(card);
    const record = cardRecord(card, url);
    return { vossel: { ...record, tokenId: String(tokenId), vunoAmount: print!.vuno } };
  });

  /** What lies before the camera of the phone that the browser plays. */
  routes.get('/sandbox/codes', (request) => [
    ...printed().map(({ collection, print }) => ({
      text: `${SHOP}/mint?n=${print!.serial}`,
      kind: 'card',
      name: `${collection.member} ${collection.collectionNo}`,
      picture: picturesOf(collection, '').backImage,
    })),
    ...albumCodes.map(({ serial, album }) => {
      // An album code holds only the album's id, so its title and cover are looked up here.
      const { title, cover } = world.albums.byId(album);
      return {
        text: `${SHOP}/melodex?n=${serial}`,
        kind: 'album',
        name: textFor(request, title),
        picture: coverPicture(cover),
      };
    }),
  ]);
};
export default printedCards;
