/*
 * Answers questions about how the fans of an artist rank, all from world.rankings.places, a list
 * of places that each hold a rank, a value and the people who share it. The query picks the
 * artist, the kind of ranking and, if wanted, one member. From that list come the last rank of
 * each kind, the places around one person, and the top fans one by one.
 */
import type { LastRank, NearRank, TopRankDto } from '@/domain/rankings';
import { ACTIVITY_RANK_KIND_VALUES, type ActivityRankKind } from '@/domain/rankings/rankKinds';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { imagesByArtist, type Person } from '../world/people';
import { countsPurchases } from '../world/rankings';
import { requireShown } from '../world/visibility';

const RANK = '/bff/v3/rank';

/** The fans of an artist, compared. */
const rankings: Feature = ({ world, routes, url }) => {
  const kindOf = (query: URLSearchParams): ActivityRankKind => {
    // Looking the value up in the list gives it its type without a cast; a missing or unknown kind
    // is refused.
    const kind = ACTIVITY_RANK_KIND_VALUES.find((one) => one === query.get('kind'));
    if (!kind) throw new ApiError(400, 'VALIDATION_ERROR');
    return kind;
  };
  // Missing, 0 and anything that is not a number all become undefined, which stands for no
  // particular member.
  const memberOf = (query: URLSearchParams) => Number(query.get('memberId') ?? 0) || undefined;
  const imagesOf = (person: Person) =>
    imagesByArtist(person, url).map(({ artistId, image }) => ({
      artistId,
      artistName: artistId,
      profileImageOriginal: image.original,
      profileImageThumbnail: image.thumbnail,
    }));

  routes.get(`${RANK}/last`, ({ query }): LastRank[] => {
    const artist = requireArtist(query.get('artistId'));
    const rangeTo = new Date(world.rankings.asOf).toISOString();
    return ACTIVITY_RANK_KIND_VALUES.map((kind) => {
      const places = world.rankings.places(artist, kind, memberOf(query));
      // This is the rank of the last place, not the number of places: ranks 1, 2 and 4 give 4. An
      // empty ranking gives 0.
      return { kind, rangeTo, maxRank: places.at(-1)?.rank ?? 0 };
    });
  });

  /** Who has no place is told the last one. */
  routes.get(`${RANK}/near-people`, (request): NearRank => {
    const { query } = request;
    const { person, artist } = requireShown(world, request, 'ranking');
    const places = world.rankings.places(artist, kindOf(query), memberOf(query));
    const own = places.findIndex(({ people }) => people.includes(person));
    // Without a place of their own, the person is put just past the end. With 8 places and size 3,
    // middle is 8 and first is 7, so the slice holds the last place alone, marked as above.
    const middle = own < 0 ? places.length : own;
    const reach = Math.floor(Number(query.get('size') ?? 3) / 2);
    // Stops at the top without widening below: for the first place and size 3, the slice holds two
    // places.
    const first = Math.max(0, middle - reach);
    return {
      season: artist.seasons.at(-1)!.title,
      nearPeople: places.slice(first, middle + reach + 1).map(({ rank, value, people }, index) => {
        const at = first + index;
        // On a shared place the person sees themselves, not whoever happens to come first there.
        const shown = at === own ? person : people[0]!;
        return {
          relativePosition: at === own ? 'current' : at < middle ? 'above' : 'below',
          rankNumber: rank,
          rankData: value,
          nearPeopleCount: people.length,
          representUser: { nickname: shown.nickname, userProfile: imagesOf(shown) },
        };
      }),
    };
  });

  routes.get(`${RANK}/top`, ({ query }): TopRankDto => {
    const places = world.rankings.places(
      requireArtist(query.get('artistId')),
      kindOf(query),
      memberOf(query),
    );
    const ranked = places.flatMap(({ rank, value, people }) =>
      people.map((person) => ({
        rankNumber: rank,
        rankData: value,
        user: { userId: person.id, nickname: person.nickname, userProfile: imagesOf(person) },
      })),
    );
    // The size counts people, not places, so the cut can fall between fans who share a rank.
    return { rankItems: ranked.slice(0, Number(query.get('size') ?? 10)) };
  });

  routes.get(`${RANK}/is-new-rank`, ({ query }) =>
    countsPurchases(requireArtist(query.get('artistId'))),
  );
};
export default rankings;
