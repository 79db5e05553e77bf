/*
 * Fills a new LiveSessions with two running lives that are listed, five unlisted sessions that
 * each show a different state, and the finished ones from the replays list. Every time is an
 * offset from the clock, so the running lives are equally far along at each start. The two listed
 * lives go in without an id, before the sessions that bring their own.
 */
import type { LocalText } from '../../http/language';
import { DAY, type Clock } from '../clock';
import { LiveSessions, type LiveSession } from '../liveSessions';
import { replays } from './replays';

/**
 * Milliseconds, the unit of the offsets given to clock.iso. A negative offset lies in the past, a
 * positive one in the future.
 */
const MINUTE = 60_000;
const CASWEN = 21;
const TEVRIN = 22;

/** Who is live when the sandbox starts, and what was recorded before. */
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
  // Partial lets an entry name only what sets it apart, but id and title have to be given. 511 ran
  // for 55 minutes and is over, 512 begins in an hour, and 513 to 515 are running, each with one
  // setting of its own.
  const byLinkOnly: (Partial<LiveSession> & { id: number; title: LocalText })[] = [
    {
      id: 511,
      title: { en: 'Good night, harbour', ko: '잘 자, 항구' },
      startedAt: clock.iso(-180 * MINUTE),
      endedAt: clock.iso(-125 * MINUTE),
    },
    {
      id: 512,
      title: { en: 'Soon: new strings', ko: '곧: 새 기타 줄' },
      startedAt: clock.iso(60 * MINUTE),
    },
    {
      id: 513,
      title: { en: 'Rehearsal from the side', ko: '옆에서 본 리허설' },
      startedAt: clock.iso(-8 * MINUTE),
      show: 'landscape',
    },
    {
      id: 514,
      title: { en: 'Only writing tonight', ko: '오늘은 채팅만' },
      startedAt: clock.iso(-5 * MINUTE),
      hasCall: false,
    },
    {
      id: 515,
      title: { en: 'Just listen', ko: '그냥 들어줘' },
      startedAt: clock.iso(-20 * MINUTE),
      hasChat: false,
    },
  ];
  // The session is spread last, so an entry could replace the member or the unlisted flag; none of
  // the five does.
  for (const session of byLinkOnly) lives.add({ memberId: CASWEN, isUnlisted: true, ...session });
  for (const { liveSessionId, memberId, title, thumbnail, daysAgo, seconds, hasChat } of replays) {
    // An offset from now, not a timestamp. A replay of 600 seconds from 2 days ago ends at
    // -172,800,000 and starts 600,000 earlier, at -173,400,000.
    const endedAt = -daysAgo * DAY;
    lives.add({
      id: liveSessionId,
      memberId,
      title,
      thumbnailImage: thumbnail,
      startedAt: clock.iso(endedAt - seconds * 1000),
      endedAt: clock.iso(endedAt),
      hasChat,
    });
  }
  return lives;
}
