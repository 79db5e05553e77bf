import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';
import { collectionById } from '../world/cards';

const PATH = '/bff/v3/vossel-summary';

/** The cards that people show first. */
const pins: Feature = ({ world, routes }) => {
  routes.get(`${PATH}/favorites/count`, ({ person, query }) => ({
    count: world.pins.of(person, requireArtist(query.get('artistId')).id).size,
  }));

  routes.post(`${PATH}/:collectionId/favorite`, ({ person, params, body }) =>
    world.pins.set(person, collectionById(params.collectionId!), body.isFavorite === true),
  );
};
export default pins;
