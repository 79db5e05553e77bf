import type { LocalText } from '../../http/language';
import { DAY, type Clock } from '../clock';
import type { People } from '../people';
import type { Points, PointTransaction } from '../points';

type Kind = Omit<PointTransaction, 'createdAt'>;

const row = (category: string, amount: number, freeAmount: number, title: LocalText): Kind => ({
  category,
  amount,
  freeAmount,
  title,
});

const checkIn = (freeAmount: number) =>
  row('earn', 0, freeAmount, {
    en: 'Check-in reward',
    ko: '출석체크 보상',
    ja: 'チェックイン報酬',
    'zh-cn': '签到奖励',
    'zh-tw': '簽到獎勵',
  });
/** Points that were bought in the web shop. */
export const charge = (amount: number) =>
  row('purchase', amount, 0, {
    en: 'Points charged',
    ko: '포인트 충전',
    ja: 'ポイントのチャージ',
    'zh-cn': '积分充值',
    'zh-tw': '點數儲值',
  });
const spin = (amount: number, freeAmount: number) =>
  row('use', -amount, -freeAmount, {
    en: 'Spin',
    ko: '스핀',
    ja: 'スピン',
    'zh-cn': '抽卡',
    'zh-tw': '抽卡',
  });
const expired = (freeAmount: number) =>
  row('expire', 0, -freeAmount, {
    en: 'Event points expired',
    ko: '이벤트 포인트 소멸',
    ja: 'イベントポイントの失効',
    'zh-cn': '活动积分已过期',
    'zh-tw': '活動點數已過期',
  });
/** The app has no name for its category. */
const makeGood = row('make_good', 0, 50, {
  en: 'Sorry for the late livestream',
  ko: '라이브 지연 보상',
  ja: 'ライブ配信遅延のお詫び',
  'zh-cn': '直播延迟补偿',
  'zh-tw': '直播延遲補償',
});

/** What happened to a fan within three months besides their check-ins, by how many days ago. */
const happened: Readonly<Record<number, Kind[]>> = {
  70: [charge(1_000), spin(220, 80)],
  55: [charge(300)],
  44: [makeGood, spin(160, 140)],
  31: [expired(60), charge(500), spin(300, 0)],
  20: [makeGood, spin(250, 50)],
  9: [spin(240, 60)],
  2: [charge(500)],
};

/** What people have when the sandbox starts. Each row of their history is one of these. */
export function earnFirstPoints(points: Points, people: People, clock: Clock): void {
  const record = (name: string, artistId: string, daysAgo: number, kind: Kind) =>
    points.record(people.byEmail(`${name}@tavio.test`)!, artistId, {
      ...kind,
      createdAt: clock.iso(-daysAgo * DAY),
    });

  for (let day = 88; day > 0; day--) {
    if (day % 5 < 3) record('fan', 'vellora', day, checkIn(10));
    happened[day]?.forEach((kind) => record('fan', 'vellora', day, kind));
  }
  record('fan', 'ondrel', 40, charge(500));
  record('mate', 'ondrel', 8, checkIn(100));
  record('linked', 'vellora', 12, checkIn(100));
  // As many as the app asks for at a time.
  for (let day = 30; day > 0; day--) record('collector', 'vellora', day, checkIn(10));
}
