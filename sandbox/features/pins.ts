/*
 * Counts, lists and changes the card designs that a person has pinned for an artist. Pins are kept
 * in world.pins per person and artist, and the writing route changes what both reading routes see.
 * The list also passes a visibility check and is matched against the cards the person owns.
 */
import type { FavoritedVosselsRes } from '@/domain/cards';
import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';
import { picturesOf } from '../world/cardRecord';
import { collectionById } from '../world/cards';
import { ownedCards } from '../world/ownedCards';
import { requireShown } from '../world/visibility';

const PATH = '/bff/v3/vossel-summary';

/** The cards that people show first. */
const pins: Feature = ({ world, routes, url }) => {
  routes.get(`${PATH}/favorites/count`, ({ person, query }) => ({
    count: world.pins.of(person, requireArtist(query.get('artistId')).id).size,
  }));

  /** The latest pinned first. */
  routes.get(`${PATH}/favorites`, (request): FavoritedVosselsRes => {
    const { person, artist } = requireShown(world, request, 'favoritedVossel');
    // Designs are compared as objects, so collectionById must return the very object that the
    // cards hold. A pin without an owned card is not listed.
    const owned = new Set(ownedCards(world, person, artist.id).map(({ collection }) => collection));
    return {
      collections: [...world.pins.of(person, artist.id).keys()]
        .reverse()
        .map(collectionById)
        .filter((design) => owned.has(design))
        .map((design) => ({
          thumbnailImage: picturesOf(design, url).thumbnailImage,
          textColor: design.textColor,
          collectionNo: design.collectionNo,
        })),
    };
  });

  // The body names the wanted state: true pins the design, and any other value, or none, takes the
  // pin away.
  routes.post(`${PATH}/:collectionId/favorite`, ({ person, params, body }) =>
    world.pins.set(person, collectionById(params.collectionId!), body.isFavorite === true),
  );
};
export default pins;
