import type { EventRewardClaimItem } from '@/domain/eventRewards';
import { requireArtist } from '../artists';
import { runningCollection } from '../startChallenges';
import { DAY, type Clock } from '../clock';

/** A card that somebody has earned at an event. */
export interface EventReward extends Omit<EventRewardClaimItem, 'thumbnailImage'> {
  email: string;
  artistId: string;
  collectionId: string;
}

interface FanEvent {
  title: string;
  category: string;
  /** Of the card that each member has signed for it. */
  collectionNo: string;
  /** Until the rewards can no longer be asked for. */
  days: number;
  /** How many members' cards the fan has asked for. */
  requested?: number;
}

/** Each gives one card of every member, and so more than one page of them together. */
const events: readonly FanEvent[] = [
  { title: 'Mirage fan sign', category: 'Fan sign', collectionNo: '201D', days: 3 },
  { title: 'Lorelight night', category: 'Fan meeting', collectionNo: '202D', days: 3 },
  { title: 'Listening room', category: 'Pop-up store', collectionNo: '301D', days: 5 },
  { title: 'First-week album', category: 'Album', collectionNo: '105D', days: 8 },
  { title: 'Mirage in Busan', category: 'Concert', collectionNo: '106D', days: 8 },
  { title: 'Mirage in Osaka', category: 'Concert', collectionNo: '107D', days: 12 },
  { title: 'Mirage in Taipei', category: 'Concert', collectionNo: '108D', days: 12 },
  { title: 'Rain-check photo wall', category: 'Pop-up store', collectionNo: '102D', days: 20 },
  { title: 'Fan club anniversary', category: 'Fan meeting', collectionNo: '103D', days: 20 },
  { title: 'Tide showcase', category: 'Showcase', collectionNo: '101D', days: 2, requested: 3 },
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
