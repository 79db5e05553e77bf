/*
 * Defines which badges exist and hands out the first of them. The designs are put together once,
 * while the module loads: first-grid badges for every season of the two artists, ranking badges
 * for the seasons before the last, and then events. giveFirstBadges picks from that list by
 * position, so the order of the designs decides who gets what and which badge is pinned.
 */
import { localText, type LocalText } from '../../http/language';
import { requireArtist, type ArtistGroup, type Season } from '../artists';
import type { BadgeDesign, Badges } from '../badges';
import { DAY } from '../clock';
import type { People } from '../people';

/**
 * The key has to match what a design passes to kind() as its subCategory, which is a plain string
 * there, so a typo would go unnoticed by the compiler.
 */
const ranking = {
  key: 'ranking',
  value: localText('Ranking', '랭킹', 'ランキング', '排名', '排名'),
};
const group = { key: 'group', value: localText('Group', '그룹', 'グループ', '团体', '團體') };
const member = { key: 'member', value: localText('Member', '멤버', 'メンバー', '成员', '成員') };
const first = {
  key: 'first',
  value: localText('First one', '첫 완성', '初完成', '首次完成', '首次完成'),
};
const vote = { key: 'vote', value: localText('Votes', '투표', '投票', '投票', '投票') };
const event = { key: 'event', value: localText('On site', '현장', '現地', '现场', '現場') };

/** What badges are filtered by. */
export const badgeCategories = [
  { name: 'Vossel', subCategory: [group, member] },
  { name: 'Grid', subCategory: [ranking, first] },
  { name: 'Solvane', subCategory: [ranking, vote] },
  { name: 'Offline', subCategory: [event] },
];
export const badgeTypes = ['Ranking', 'Essential', 'Event'];

type Kind = Pick<BadgeDesign, 'type' | 'category' | 'subCategory'>;
/**
 * Has to stand above badgeDesigns, as top does, since building that constant needs both while the
 * module loads.
 */
const kind = (type: Kind['type'], category: string, subCategory: string): Kind => ({
  type,
  category,
  subCategory,
});
const top = (name: string, count = 10): LocalText => ({
  en: `${name} Top ${count}`,
  ko: `${name} 톱 ${count}`,
});

/** For those who stood highest at the end of a season. */
function rankingBadges({ id, title, members }: ArtistGroup, { title: season }: Season) {
  // The look is lowercased for the picture, so members' names can be passed as they are. The
  // spread adds type, category and subCategory.
  const badge = (look: string, name: LocalText, of: Kind, holders = 10): BadgeDesign => ({
    artistId: id,
    picture: `${id}-${look.toLowerCase()}`,
    title: name,
    season,
    holders,
    ...of,
  });
  // Hides the filter option of the same name for the rest of this function.
  const group = badge('medal', top(title), kind('Ranking', 'Vossel', 'group'));
  if (id !== 'vellora') return [group];
  const ofMember = kind('Ranking', 'Vossel', 'member');
  const ofGrids = kind('Ranking', 'Grid', 'ranking');
  return [
    group,
    ...members.map(({ name }) => badge(name, top(name), ofMember)),
    badge('lattice', top('Grid'), ofGrids),
    // Members' grids have been ranked since then.
    ...(season === 'Aurora02' ? members.slice(0, 3) : []).map(({ name }) =>
      badge(`lattice-${name}`, { en: `${name} Grids`, ko: `${name} 그리드` }, ofGrids),
    ),
    badge('sun', top('Solvane'), kind('Ranking', 'Solvane', 'ranking')),
    badge('shield', top('Offline', 50), kind('Ranking', 'Offline', 'event'), 50),
  ];
}

/** For the first grid that a fan completes in each season. */
const firstGridBadges = ({ id, seasons }: ArtistGroup) =>
  seasons.map(({ title: season }, at): BadgeDesign => ({
    artistId: id,
    picture: `${id}-${season.toLowerCase()}`,
    title: { en: 'First Grid', ko: '첫 그리드' },
    season,
    holders: 12480 - at * 4170,
    ...kind('Essential', 'Grid', 'first'),
  }));

/**
 * They close badgeDesigns for both artists, so a filter by artist still yields the events last.
 */
const eventBadges: readonly BadgeDesign[] = [
  {
    artistId: 'vellora',
    picture: 'vellora-heart',
    title: { en: 'Solvane Voter', ko: 'Solvane 투표자' },
    season: '',
    holders: 23105,
    ...kind('Event', 'Solvane', 'vote'),
  },
  ...['vellora', 'ondrel'].map((artistId) => ({
    artistId,
    picture: `${artistId}-ticket`,
    title: { en: 'Fan Meeting', ko: '팬미팅' },
    season: '',
    holders: 1840,
    ...kind('Event', 'Offline', 'event'),
  })),
];

/** The newest season first, within each artist. */
export const badgeDesigns: readonly BadgeDesign[] = [
  ...['vellora', 'ondrel'].map(requireArtist).flatMap((artist) => [
    ...firstGridBadges(artist).reverse(),
    ...artist.seasons
      .slice(0, -1)
      .reverse()
      .flatMap((season) => rankingBadges(artist, season)),
  ]),
  ...eventBadges,
];

/** Every title, in the order in which they are printed. */
export const badgeTitles: readonly string[] = [
  ...new Set(badgeDesigns.flatMap(({ title }) => [title.en, title.ko ?? title.en])),
];

const HOUR = DAY / 24;

/** What people have when the sandbox starts. */
export function giveFirstBadges(badges: Badges, people: People): void {
  // main is a position in the given list, not in badgeDesigns; without it nothing is pinned.
  const give = (name: string, designs: readonly BadgeDesign[], main?: number) => {
    const person = people.byEmail(`${name}@tavio.test`)!;
    for (const [at, design] of designs.entries()) {
      // The first two on either side of what still counts as new.
      const hours = at < 2 ? 47 + at * 2 : at * 4.6 * 24;
      // The offset is negative, so later positions lie further back: 47 and 49 hours, then 220.8
      // hours for position 2, a little over nine days.
      const badge = badges.give(person, design, -hours * HOUR);
      if (at === main) badges.pin(badge, true);
    }
  };
  const of = (artistId: string, type?: BadgeDesign['type']) =>
    badgeDesigns.filter(
      (design) => design.artistId === artistId && (!type || design.type === type),
    );
  // Relies on the voter's badge standing before the ticket in eventBadges.
  const [voter, guest] = of('vellora', 'Event');
  // More than a page holds, with the only event at the end.
  const placed = of('vellora').filter(({ type }) => type !== 'Event');
  give('fan', [...placed, voter!], 4);
  // A second call counts from position 0 again, so these too begin at 47 hours.
  give('fan', of('ondrel').slice(0, 3));
  give('collector', [...placed, voter!, guest!], 3);
  // Position 1 of this slice is position 4 of placed, the same design that the fan has pinned.
  give('haneul', placed.slice(3, 8), 1);
  give('paperwhale', [guest!]);
  give('dalgyal', placed.slice(0, 3));
  give('tidepool', of('ondrel'), 2);
  give('aurora', [voter!, guest!], 0);
}
