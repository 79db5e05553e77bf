/*
 * Turns a fixed list of fan events into the rewards of one fan, with a record for each member
 * whose card was asked for or can still be asked for. Everything is worked out from the list, the
 * artist's members and the clock when the function is called. The records are new on each call,
 * but their texts are the objects of the list itself.
 */
import type { EventRewardClaimItem } from '@/domain/eventRewards';
import { localText, type LocalText } from '../../http/language';
import { requireArtist } from '../artists';
import { runningCollection } from '../startChallenges';
import { DAY, type Clock } from '../clock';

/** A card that somebody has earned at an event. */
export interface EventReward extends Pick<EventRewardClaimItem, 'id' | 'isClaimed' | 'endedAt'> {
  /**
   * One object shared by all rewards of the same event, so changing it in place would change the
   * others too.
   */
  title: LocalText;
  category: LocalText;
  email: string;
  artistId: string;
  /**
   * Made from the event's card number and the member, which is why the rewards of one event differ
   * here.
   */
  collectionId: string;
}

/**
 * The place of an event in the list goes into the ids of its rewards, so new events belong at the
 * end if the ids are to stay.
 */
interface FanEvent {
  title: LocalText;
  category: LocalText;
  /** Of the card that each member has signed for it. */
  collectionNo: string;
  /** Until the rewards can no longer be asked for. */
  days: number;
  /** How many members' cards the fan has asked for. */
  requested?: number;
}

/**
 * Categories that several events share have a constant; those used once are written where they are
 * needed.
 */
const FAN_MEETING = localText(
  'Fan meeting',
  '팬미팅',
  'ファンミーティング',
  '粉丝见面会',
  '粉絲見面會',
);
const CONCERT = localText('Concert', '콘서트', 'コンサート', '演唱会', '演唱會');
const POP_UP_STORE = localText(
  'Pop-up store',
  '팝업 스토어',
  'ポップアップストア',
  '快闪店',
  '快閃店',
);

/** Each gives one card of every member, and so more than one page of them together. */
const events: readonly FanEvent[] = [
  {
    title: localText(
      'Mirage fan sign',
      '미라지 팬사인회',
      'Mirageサイン会',
      'Mirage 签名会',
      'Mirage 簽名會',
    ),
    category: localText('Fan sign', '팬사인회', 'サイン会', '签名会', '簽名會'),
    collectionNo: '201D',
    days: 3,
  },
  {
    title: localText(
      'Lorelight night',
      '로어라이트의 밤',
      'Lorelightの夜',
      'Lorelight 之夜',
      'Lorelight 之夜',
    ),
    category: FAN_MEETING,
    collectionNo: '202D',
    days: 3,
  },
  {
    title: localText('Listening room', '리스닝 룸', 'リスニングルーム', '试听室', '試聽室'),
    category: POP_UP_STORE,
    collectionNo: '301D',
    days: 5,
  },
  {
    title: localText(
      'First-week album',
      '발매 첫 주 앨범',
      '発売初週のアルバム',
      '首周专辑',
      '首週專輯',
    ),
    category: localText('Album', '앨범', 'アルバム', '专辑', '專輯'),
    collectionNo: '105D',
    days: 8,
  },
  { title: { en: 'Mirage in Busan' }, category: CONCERT, collectionNo: '106D', days: 8 },
  { title: { en: 'Mirage in Osaka' }, category: CONCERT, collectionNo: '107D', days: 12 },
  { title: { en: 'Mirage in Taipei' }, category: CONCERT, collectionNo: '108D', days: 12 },
  {
    title: localText(
      'Rain-check photo wall',
      '레인체크 포토월',
      'Rain Checkフォトウォール',
      'Rain Check 照片墙',
      'Rain Check 照片牆',
    ),
    category: POP_UP_STORE,
    collectionNo: '102D',
    days: 20,
  },
  {
    title: localText(
      'Fan club anniversary',
      '팬클럽 창단 기념일',
      'ファンクラブ記念日',
      '粉丝俱乐部周年',
      '粉絲俱樂部週年',
    ),
    category: FAN_MEETING,
    collectionNo: '103D',
    days: 20,
  },
  {
    title: localText(
      'Tide showcase',
      '타이드 쇼케이스',
      'Tideショーケース',
      'Tide 首唱会',
      'Tide 首唱會',
    ),
    category: localText('Showcase', '쇼케이스', 'ショーケース', '首唱会', '首唱會'),
    collectionNo: '101D',
    days: 2,
    requested: 3,
  },
];

/**
 * All rewards go to this one fan, and the members of this one artist decide how many an event
 * gives.
 */
const [EMAIL, ARTIST] = ['fan@tavio.test', 'vellora'];

/**
 * Ids leave room for 100 members per event: the first event starts at 100, the second at 200. An
 * event with more would run into the ids of the next.
 */
export function earnEventRewards(clock: Clock): EventReward[] {
  const artist = requireArtist(ARTIST);
  // Without a number of requested cards it is 0, which becomes undefined below, so that the slice
  // takes every member instead of none. With 3, as for the tenth event, only the first three
  // members count, and their rewards 1000, 1001 and 1002 are already claimed.
  return events.flatMap(({ title, category, collectionNo, days, requested = 0 }, event) =>
    artist.members.slice(0, requested || undefined).map((member, index) => ({
      id: 100 * (event + 1) + index,
      email: EMAIL,
      artistId: ARTIST,
      collectionId: runningCollection(artist, member, collectionNo),
      title,
      category,
      isClaimed: requested > 0,
      endedAt: clock.iso(days * DAY),
    })),
  );
}
