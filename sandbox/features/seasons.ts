import type { SeasonsRes } from '@/domain/seasons';
import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';

/** The parts in which an artist's cards and grids come out. */
const seasons: Feature = ({ routes }) => {
  routes.get('/bff/v4/seasons/:artistId', ({ params }): SeasonsRes => {
    const artist = requireArtist(params.artistId);
    return { seasons: [...artist.seasons], currentSeason: artist.seasons.at(-1)! };
  });
};
export default seasons;
