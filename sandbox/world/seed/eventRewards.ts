import type { LocalText } from '../../http/language';
import { collections, type CardCollection } from '../cards';
import { DAY, type Clock } from '../clock';

export interface EventReward {
  id: number;
  card: CardCollection;
  title: LocalText;
  category: LocalText;
  endedAt: string;
  isClaimed: boolean;
}

interface Occasion {
  title: LocalText;
  category: LocalText;
  count: number;
  /** Until when its cards can be asked for, from the start of the sandbox. */
  daysLeft: number;
  isClaimed?: boolean;
}

const fanSign: LocalText = {
  en: 'Fan sign',
  ko: '팬사인회',
  ja: 'サイン会',
  'zh-cn': '签售会',
  'zh-tw': '簽售會',
};
const concert: LocalText = {
  en: 'Concert',
  ko: '콘서트',
  ja: 'コンサート',
  'zh-cn': '演唱会',
  'zh-tw': '演唱會',
};

const occasions: readonly Occasion[] = [
  {
    title: {
      en: 'Mirage, first night',
      ko: '미라지 첫날 공연',
      ja: 'ミラージュ初日',
      'zh-cn': '幻境首演之夜',
      'zh-tw': '幻境首演之夜',
    },
    category: concert,
    count: 25,
    daysLeft: 9,
  },
  {
    title: {
      en: 'Winter fan sign',
      ko: '겨울 팬사인회',
      ja: '冬のサイン会',
      'zh-cn': '冬季签售会',
      'zh-tw': '冬季簽售會',
    },
    category: fanSign,
    count: 20,
    daysLeft: 16,
  },
  {
    title: {
      en: 'Autumn fan sign',
      ko: '가을 팬사인회',
      ja: '秋のサイン会',
      'zh-cn': '秋季签售会',
      'zh-tw': '秋季簽售會',
    },
    category: fanSign,
    count: 3,
    daysLeft: 3,
    isClaimed: true,
  },
];

/** What the fan can ask for on Vellora when the sandbox starts, and has asked for. */
export function firstEventRewards(clock: Clock): EventReward[] {
  const cards = collections.filter(
    ({ artist, season, class: name }) =>
      artist.name === 'vellora' && season === 'Mirage01' && name === 'First',
  );
  return occasions
    .flatMap(({ count, daysLeft, isClaimed = false, ...occasion }) =>
      Array.from({ length: count }, () => ({
        ...occasion,
        isClaimed,
        endedAt: clock.iso(daysLeft * DAY),
      })),
    )
    .map((reward, index) => ({
      ...reward,
      id: index + 1,
      card: cards[(index * 7) % cards.length]!,
    }));
}
