import type { VosselFilters } from '@/domain/cards';
import type { Feature } from '../feature';
import { textFor, type LocalText } from '../http/language';
import { requireArtist } from '../world/artists';

const texts = {
  artist: { en: 'Artist', ko: '아티스트', ja: 'アーティスト', 'zh-cn': '艺人', 'zh-tw': '藝人' },
  member: { en: 'Member', ko: '멤버', ja: 'メンバー', 'zh-cn': '成员', 'zh-tw': '成員' },
  season: { en: 'Season', ko: '시즌', ja: 'シーズン', 'zh-cn': '赛季', 'zh-tw': '賽季' },
  class: { en: 'Class', ko: '클래스', ja: 'クラス', 'zh-cn': '等级', 'zh-tw': '等級' },
  on_offline: {
    en: 'On/Offline',
    ko: '온/오프라인',
    ja: 'オン/オフライン',
    'zh-cn': '线上/线下',
    'zh-tw': '線上/線下',
  },
  online: { en: 'Online', ko: '온라인', ja: 'オンライン', 'zh-cn': '线上', 'zh-tw': '線上' },
  offline: { en: 'Offline', ko: '오프라인', ja: 'オフライン', 'zh-cn': '线下', 'zh-tw': '線下' },
  // The app puts "show only" before the English titles and after all others.
  transferable: {
    en: 'Vossels I can send',
    ko: '보낼 수 있는',
    ja: '送れる',
    'zh-cn': '可赠送',
    'zh-tw': '可贈送',
  },
  gridable: {
    en: 'Vossels that fit a Grid',
    ko: '그리드에 쓸 수 있는',
    ja: 'グリッドに使える',
    'zh-cn': '可用于 Grid ',
    'zh-tw': '可用於 Grid ',
  },
  newest: { en: 'Newest', ko: '최신순', ja: '新しい順', 'zh-cn': '最新', 'zh-tw': '最新' },
  oldest: { en: 'Oldest', ko: '오래된순', ja: '古い順', 'zh-cn': '最早', 'zh-tw': '最早' },
  noAscending: {
    en: 'Number, up',
    ko: '번호 오름차순',
    ja: '番号の昇順',
    'zh-cn': '编号升序',
    'zh-tw': '編號升序',
  },
  noDescending: {
    en: 'Number, down',
    ko: '번호 내림차순',
    ja: '番号の降順',
    'zh-cn': '编号降序',
    'zh-tw': '編號降序',
  },
} satisfies Record<string, LocalText>;

/** What the cards of an artist can be filtered and sorted by. */
const cardFilters: Feature = ({ routes, url }) => {
  routes.get('/bff/v3/vossel-filters', (request): VosselFilters => {
    const artist = requireArtist(request.query.get('artistId'));
    const titled = (value: keyof typeof texts) => ({
      value,
      title: textFor(request, texts[value]),
    });
    const named = (value: string) => ({ value, title: value });
    const filter = (key: keyof typeof texts, values: VosselFilters['sorts']) => ({
      type: 'select',
      key,
      title: titled(key).title,
      values,
    });
    return {
      filters: [
        filter('artist', [named(artist.title)]),
        filter(
          'member',
          artist.members.map(({ id, name, profileImage }) => ({
            ...named(name),
            id,
            image: url + profileImage,
          })),
        ),
        filter(
          'season',
          artist.seasons.map(({ title }) => named(title)),
        ),
        filter('class', artist.classes.map(named)),
        filter('on_offline', [titled('online'), titled('offline')]),
        filter('transferable', [titled('transferable')]),
        filter('gridable', [titled('gridable')]),
      ],
      sorts: (['newest', 'oldest', 'noAscending', 'noDescending'] as const).map(titled),
    };
  });
};
export default cardFilters;
