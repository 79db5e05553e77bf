import type { LocalText } from '../../http/language';

/** A series of grids that is open in one season. */
export interface GridEdition {
  id: number;
  artistId: string;
  season: string;
  title: LocalText;
  /** A grid for each member, or one for which cards of two members are combined. */
  kind: 'Special' | 'Unit';
  /** What the numbers of the cards begin with that fit. */
  slots: readonly string[];
  /** Age when the sandbox starts. */
  daysOld: number;
  /** How often other fans have completed one of its grids. */
  completedByOthers: number;
}

const COMMON = ['101', '102', '103', '104'];
const ALL_COMMON = [...COMMON, '105', '106', '107', '108'];
const SPECIAL = ['201', '202'];

/** In the order in which the app shows them. */
export const editions: readonly GridEdition[] = [
  {
    id: 11,
    artistId: 'vellora',
    season: 'Mirage01',
    title: {
      en: 'First Light',
      ko: '첫 번째 빛',
      ja: '最初の光',
      'zh-cn': '初光',
      'zh-tw': '初光',
    },
    kind: 'Special',
    slots: COMMON,
    daysOld: 2,
    completedByOthers: 1_213,
  },
  {
    id: 12,
    artistId: 'vellora',
    season: 'Mirage01',
    title: {
      en: 'Full Mirage',
      ko: '풀 미라지',
      ja: 'フルミラージュ',
      'zh-cn': '完整幻境',
      'zh-tw': '完整幻境',
    },
    kind: 'Special',
    slots: ALL_COMMON,
    daysOld: 40,
    completedByOthers: 86,
  },
  {
    id: 13,
    artistId: 'vellora',
    season: 'Mirage01',
    title: { en: 'Two of Us', ko: '우리 둘', ja: 'ふたり', 'zh-cn': '我们俩', 'zh-tw': '我們倆' },
    kind: 'Unit',
    slots: SPECIAL,
    daysOld: 25,
    completedByOthers: 340,
  },
  {
    id: 10,
    artistId: 'vellora',
    season: 'Aurora02',
    title: {
      en: 'Northern Sky',
      ko: '북쪽 하늘',
      ja: '北の空',
      'zh-cn': '北方天空',
      'zh-tw': '北方天空',
    },
    kind: 'Special',
    slots: COMMON,
    daysOld: 300,
    completedByOthers: 4_870,
  },
  {
    id: 21,
    artistId: 'ondrel',
    season: 'Harbor02',
    title: { en: 'Lighthouse', ko: '등대', ja: '灯台', 'zh-cn': '灯塔', 'zh-tw': '燈塔' },
    kind: 'Special',
    slots: COMMON,
    daysOld: 60,
    completedByOthers: 702,
  },
  {
    id: 22,
    artistId: 'ondrel',
    season: 'Harbor02',
    title: { en: 'Crosswind', ko: '맞바람', ja: '横風', 'zh-cn': '侧风', 'zh-tw': '側風' },
    kind: 'Unit',
    slots: SPECIAL,
    daysOld: 30,
    completedByOthers: 155,
  },
];
