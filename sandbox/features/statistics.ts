import { ActivityControllerCountMyVosselsByArtistKind as groupings } from '@/constants/serverEnumerations';
import type { OwnedVosselChartItem, OwnedVosselStats, UserStatsDaily } from '@/domain/activity';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor, type LocalText } from '../http/language';
import type { ApiRequest } from '../http/router';
import type { ArtistGroup } from '../world/artists';
import type { CardCollection } from '../world/cards';
import { ownedCards } from '../world/ownedCards';
import { requireShown } from '../world/visibility';

interface Group extends Pick<OwnedVosselChartItem, 'name' | 'profileImage' | 'color'> {
  has: (card: CardCollection) => boolean;
}

const classColours: Readonly<Record<string, string>> = {
  First: '#b79cff',
  Basic: '#6fb2ff',
  Premier: '#ffc94d',
  Special: '#ff8fc7',
  Motion: '#6fe3d0',
  Unit: '#ff8a5c',
};
const origins: Readonly<Record<CardCollection['issued'], { name: LocalText; color: string }>> = {
  online: {
    name: { en: 'Online', ko: '온라인', ja: 'オンライン', 'zh-cn': '线上', 'zh-tw': '線上' },
    color: '#a684ff',
  },
  offline: {
    name: { en: 'Offline', ko: '오프라인', ja: 'オフライン', 'zh-cn': '线下', 'zh-tw': '線下' },
    color: '#ffd27a',
  },
};

/** What fans own and have done, in numbers. */
const statistics: Feature = ({ world, routes, url }) => {
  const groupsOf = (request: ApiRequest, artist: ArtistGroup): Group[] => {
    switch (request.query.get('kind')) {
      case groupings.member:
        return [
          ...artist.members.map(({ name, profileImage, colour }) => ({
            name,
            profileImage: url + profileImage,
            color: colour,
            has: ({ member }: CardCollection) => member === name,
          })),
          {
            name: artist.title,
            profileImage: url + artist.logoImage,
            color: artist.colour,
            has: ({ member }) => member === artist.title,
          },
        ];
      case groupings.season:
        return artist.seasons.map(({ title, primaryColor }) => ({
          name: title,
          profileImage: '',
          color: primaryColor,
          has: ({ season }) => season === title,
        }));
      case groupings.class:
        return [...artist.classes, 'Unit'].map((name) => ({
          name,
          profileImage: '',
          color: classColours[name]!,
          has: (card) => card.class === name,
        }));
      case groupings.on_offline:
        return Object.entries(origins).map(([origin, { name, color }]) => ({
          name: textFor(request, name),
          profileImage: '',
          color,
          has: ({ issued }) => issued === origin,
        }));
      default:
        throw new ApiError(400, 'VALIDATION_ERROR');
    }
  };

  /** The largest group first. Whoever never had a card has no groups. */
  routes.get('/bff/v4/activities/my-vossels', (request): OwnedVosselStats => {
    const { person, artist } = requireShown(world, request, 'vosselStatistics');
    const cards = ownedCards(world, person, artist.id);
    const hadCards = cards.length > 0 || person.welcomed.includes(artist.id);
    const groups = hadCards ? groupsOf(request, artist) : [];
    return {
      result: groups
        .map(({ has, ...group }) => ({
          ...group,
          count: cards.filter(({ collection }) => has(collection)).length,
        }))
        // The cards of whole groups are rare.
        .filter(({ name, count }) => count > 0 || (name !== artist.title && name !== 'Unit'))
        .sort((one, other) => other.count - one.count),
      totalCount: cards.length,
    };
  });

  routes.get('/bff/v3/user-stats-daily', (request): UserStatsDaily => {
    const { person, artist } = requireShown(world, request, 'overview');
    const isOfArtist = ({ artistId }: { artistId: string }) => artistId === artist.id;
    return {
      createdAt: world.clock.iso(),
      vosselCount: ownedCards(world, person, artist.id).length,
      completedGridCount: world.grids.of(person).filter(({ grid }) => isOfArtist(grid.edition))
        .length,
      joinedSolvaneCount: world.votes.all
        .filter(isOfArtist)
        .filter((vote) =>
          world.votes.contributors(vote).some(({ address }) => address === person.address),
        ).length,
      joinedLiveCount: person.livesJoined[artist.id] ?? 0,
      offlineBadgeCount: world.badges
        .of(person, artist.id)
        .filter(({ design }) => design.category === 'Offline').length,
    };
  });
};
export default statistics;
