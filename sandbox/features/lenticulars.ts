/*
 * Joins two of a person's own cards into a pair, and parts a pair again when given one of its
 * cards.
 */
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireOwnCard } from '../world/ownedCards';

const PATH = '/bff/v3/lenticulars';

/** Two cards that turn into one another when the phone is tilted. */
const lenticulars: Feature = ({ world, routes }) => {
  routes.post(PATH, ({ person, body }) => {
    const one = requireOwnCard(world, person, body.pairATokenId);
    const other = requireOwnCard(world, person, body.pairBTokenId);
    // A card can be in one pair at a time, so both must be free, and it cannot be paired with
    // itself.
    if (one === other || one.pairedWith || other.pairedWith) {
      throw new ApiError(400, 'VALIDATION_ERROR');
    }
    world.cards.pair(one, other);
  });

  routes.delete(`${PATH}/:tokenId`, ({ person, params }) =>
    world.cards.part(requireOwnCard(world, person, params.tokenId)),
  );
};
export default lenticulars;
