import type { Clock } from '../clock';
import { LiveSessions } from '../liveSessions';

const MINUTE = 60_000;
const CASWEN = 21;
const TEVRIN = 22;

/** Who is live when the sandbox starts. */
export function beginFirstLives(clock: Clock): LiveSessions {
  const lives = new LiveSessions(clock);
  lives.add({
    memberId: CASWEN,
    title: {
      en: 'Tea before rehearsal',
      ko: '연습 전에 차 한 잔',
      ja: 'リハーサル前のお茶',
      'zh-cn': '排练前喝杯茶',
      'zh-tw': '排練前喝杯茶',
    },
    startedAt: clock.iso(-12 * MINUTE),
  });
  lives.add({
    memberId: TEVRIN,
    title: {
      en: 'In the car, nobody knows where to',
      ko: '차 안인데 어디로 가는지 아무도 몰라요',
      ja: '車の中、行き先は誰も知らない',
      'zh-cn': '在车上，谁也不知道去哪儿',
      'zh-tw': '在車上，誰也不知道去哪裡',
    },
    startedAt: clock.iso(-41 * MINUTE),
  });
  return lives;
}
