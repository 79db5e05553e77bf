/*
 * Holds the replays that the sandbox starts with, as a fixed list whose order matters. The seeding
 * of replay comments takes the first two entries by place, and the seeding of the rooms turns
 * every entry into a post by the member whose id it carries. The film helper gives five of the
 * entries their playlist path and length together, so that the rounds in the path and the seconds
 * agree.
 */
import type { LocalText } from '../../http/language';

/** A member's broadcast that fans can watch again. */
export interface Replay {
  id: number;
  /** Also the id of their channel. */
  memberId: number;
  /**
   * Also the text of the replay's post in the rooms, where its language is set to English.
   */
  title: LocalText;
  /** The film's playlist, and how long it plays. */
  video: string;
  /**
   * The first replay gets 24 * 159 = 3816 and the second 12 * 62 = 744; the markers of their
   * comments stay below that.
   */
  seconds: number;
  thumbnail: string;
  accessType: 'all' | 'connected';
  hasChat: boolean;
  liveSessionId: number;
  /**
   * Counted back from the sandbox clock. It dates the room post, and the replay's comments count
   * from the same moment.
   */
  daysAgo: number;
}

/**
 * These must be ids of Vellora's members: the rooms find the author by them, and an unknown id
 * would leave a post without one.
 */
const [ILVANE, TOVELLE, MIRETH, SENOA, YORUNE] = [11, 12, 13, 14, 15];

/** The films last 12 seconds or a little more, and are played over and over. */
const film = (name: string, rounds: number, lasts = 12): Pick<Replay, 'video' | 'seconds'> => ({
  video: `/assets/streams/${name}-${rounds}.m3u8`,
  seconds: lasts * rounds,
});

/** Newest first. */
export const replays: readonly Replay[] = [
  {
    id: 301,
    memberId: ILVANE,
    title: {
      en: 'An hour with nothing planned',
      ko: '아무 계획 없는 한 시간',
      ja: '予定なしの一時間',
      'zh-cn': '毫无计划的一小时',
      'zh-tw': '毫無計畫的一小時',
    },
    ...film('replay-ilvane', 159, 24),
    thumbnail: '/assets/replay-ilvane.webp',
    accessType: 'connected',
    hasChat: true,
    liveSessionId: 601,
    daysAgo: 2,
  },
  {
    id: 302,
    memberId: MIRETH,
    title: {
      en: 'I lost the bet. I sing.',
      ko: '내기에 졌으니 노래할게요',
      ja: '賭けに負けたので歌います',
      'zh-cn': '打赌输了，那我唱歌',
      'zh-tw': '打賭輸了，那我唱歌',
    },
    ...film('replay-mireth', 62),
    thumbnail: '/assets/replay-mireth.webp',
    accessType: 'connected',
    hasChat: false,
    liveSessionId: 602,
    daysAgo: 6,
  },
  {
    id: 303,
    memberId: SENOA,
    title: {
      en: 'Awake since four again',
      ko: '또 새벽 네 시부터 깨어 있어요',
      ja: 'また四時から起きてます',
      'zh-cn': '又从四点醒到现在',
      'zh-tw': '又從四點醒到現在',
    },
    ...film('replay-senoa', 107),
    thumbnail: '/assets/replay-senoa.webp',
    accessType: 'connected',
    hasChat: true,
    liveSessionId: 603,
    daysAgo: 9,
  },
  {
    id: 304,
    memberId: YORUNE,
    title: {
      en: 'Testing my new microphone',
      ko: '새 마이크 테스트',
      ja: '新しいマイクのテスト',
      'zh-cn': '试试新麦克风',
      'zh-tw': '試試新麥克風',
    },
    ...film('replay-yorune', 11),
    thumbnail: '/assets/replay-yorune.webp',
    accessType: 'all',
    hasChat: false,
    liveSessionId: 604,
    daysAgo: 13,
  },
  {
    id: 305,
    memberId: TOVELLE,
    title: {
      en: 'Rehearsal, the phone held sideways',
      ko: '폰을 눕혀 찍은 리허설',
      ja: '横向きで撮ったリハーサル',
      'zh-cn': '横着手机拍的彩排',
      'zh-tw': '橫著手機拍的彩排',
    },
    ...film('replay-rehearsal', 41),
    thumbnail: '/assets/replay-rehearsal.webp',
    accessType: 'all',
    hasChat: true,
    liveSessionId: 605,
    daysAgo: 20,
  },
  {
    id: 306,
    memberId: ILVANE,
    title: {
      en: 'The one with the broken camera',
      ko: '카메라가 고장 난 날',
      ja: 'カメラが壊れた日',
      'zh-cn': '相机坏掉的那天',
      'zh-tw': '相機壞掉的那天',
    },
    // Nobody knows where it went.
    video: '/assets/streams/lost-1.m3u8',
    seconds: 900,
    thumbnail: '/assets/replay-ilvane.webp',
    accessType: 'all',
    hasChat: false,
    liveSessionId: 606,
    daysAgo: 34,
  },
];
