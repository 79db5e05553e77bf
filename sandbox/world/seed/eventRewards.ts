import type { EventRewardClaimItem } from '@/domain/eventRewards';
import type { LocalText } from '../../http/language';
import { requireArtist } from '../artists';
import { runningCollection } from '../startChallenges';
import { DAY, type Clock } from '../clock';

/** A card that somebody has earned at an event. */
export interface EventReward extends Pick<EventRewardClaimItem, 'id' | 'isClaimed' | 'endedAt'> {
  title: LocalText;
  category: LocalText;
  email: string;
  artistId: string;
  collectionId: string;
}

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

const FAN_MEETING = { en: 'Fan meeting', ko: '팬미팅' };
const CONCERT = { en: 'Concert', ko: '콘서트' };
const POP_UP_STORE = { en: 'Pop-up store', ko: '팝업 스토어' };

/** Each gives one card of every member, and so more than one page of them together. */
const events: readonly FanEvent[] = [
  {
    title: { en: 'Mirage fan sign', ko: '미라지 팬사인회' },
    category: { en: 'Fan sign', ko: '팬사인회' },
    collectionNo: '201D',
    days: 3,
  },
  {
    title: { en: 'Lorelight night', ko: '로어라이트의 밤' },
    category: FAN_MEETING,
    collectionNo: '202D',
    days: 3,
  },
  {
    title: { en: 'Listening room', ko: '리스닝 룸' },
    category: POP_UP_STORE,
    collectionNo: '301D',
    days: 5,
  },
  {
    title: { en: 'First-week album', ko: '발매 첫 주 앨범' },
    category: { en: 'Album', ko: '앨범' },
    collectionNo: '105D',
    days: 8,
  },
  { title: { en: 'Mirage in Busan' }, category: CONCERT, collectionNo: '106D', days: 8 },
  { title: { en: 'Mirage in Osaka' }, category: CONCERT, collectionNo: '107D', days: 12 },
  { title: { en: 'Mirage in Taipei' }, category: CONCERT, collectionNo: '108D', days: 12 },
  {
    title: { en: 'Rain-check photo wall', ko: '레인체크 포토월' },
    category: POP_UP_STORE,
    collectionNo: '102D',
    days: 20,
  },
  {
    title: { en: 'Fan club anniversary', ko: '팬클럽 창단 기념일' },
    category: FAN_MEETING,
    collectionNo: '103D',
    days: 20,
  },
  {
    title: { en: 'Tide showcase', ko: '타이드 쇼케이스' },
    category: { en: 'Showcase', ko: '쇼케이스' },
    collectionNo: '101D',
    days: 2,
    requested: 3,
  },
];

const [EMAIL, ARTIST] = ['fan@tavio.test', 'vellora'];

export function earnEventRewards(clock: Clock): EventReward[] {
  const artist = requireArtist(ARTIST);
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
