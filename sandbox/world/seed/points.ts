import type { LocalText } from '../../http/language';
import { DAY, type Clock } from '../clock';
import type { People } from '../people';
import type { Points } from '../points';

const checkIn: LocalText = {
  en: 'Check-in reward',
  ko: '출석체크 보상',
  ja: 'チェックイン報酬',
  'zh-cn': '签到奖励',
  'zh-tw': '簽到獎勵',
};
const charge: LocalText = {
  en: 'Points charged',
  ko: '포인트 충전',
  ja: 'ポイントのチャージ',
  'zh-cn': '积分充值',
  'zh-tw': '點數儲值',
};

/** What people have when the sandbox starts. Each row of their history is one of these. */
export function earnFirstPoints(points: Points, people: People, clock: Clock): void {
  const earn = (
    name: string,
    artistId: string,
    daysAgo: number,
    row: Parameters<Points['earn']>[2],
  ) =>
    points.earn(people.byEmail(`${name}@tavio.test`)!, artistId, {
      ...row,
      createdAt: clock.iso(-daysAgo * DAY),
    });

  earn('fan', 'vellora', 70, { title: checkIn, freeAmount: 150 });
  earn('fan', 'vellora', 31, { title: charge, category: 'purchase', amount: 1_000 });
  earn('fan', 'vellora', 2, { title: checkIn, freeAmount: 50 });
  earn('fan', 'ondrel', 40, { title: charge, category: 'purchase', amount: 500 });
  earn('linked', 'vellora', 12, { title: checkIn, freeAmount: 100 });
}
