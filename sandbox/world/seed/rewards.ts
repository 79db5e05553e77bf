/*
 * Gives one fan a history of daily check-ins and follow challenges with three artists. It works
 * directly on the stores in the world it receives, so the fan and their cards must be there before
 * it runs.
 */
import { DAY, type Clock } from '../clock';
import type { DailyAttendances } from '../dailyAttendances';
import type { FollowChallenges } from '../followChallenges';
import { ownedCards, type Holdings } from '../ownedCards';
import type { People } from '../people';

interface FirstWorld extends Holdings {
  people: People;
  clock: Clock;
  dailyAttendances: DailyAttendances;
  followChallenges: FollowChallenges;
}

/** What fans have done for daily cards, and for following an artist, before the sandbox starts. */
export function beginFirstRewards(world: FirstWorld): void {
  const { people, clock, dailyAttendances, followChallenges } = world;
  const fan = people.byEmail('fan@tavio.test')!;
  // The fan must already hold the card: the assertion only silences the compiler, and a miss would
  // store undefined as the check-in's card.
  const cardOf = (artistId: string, collectionId: string) =>
    ownedCards(world, fan, artistId).find((card) => card.collection.collectionId === collectionId)!;

  // The third day is open, and the second was missed.
  const running = dailyAttendances.begin(fan, 'vellora', clock.now() - 2.4 * DAY);
  running.checkIns.set('Proof Shot', cardOf('vellora', 'vellora-aurora02-mireth-201d'));

  const ended = dailyAttendances.begin(fan, 'ondrel', clock.now() - 9 * DAY);
  ended.checkIns.set('Proof Shot', cardOf('ondrel', 'ondrel-harbor01-oskell-101d'));
  ended.checkIns.set('Solvane', cardOf('ondrel', 'ondrel-harbor01-oskell-103d'));

  // Fetches the challenge before following each network on it, and returns it so that the caller
  // can still mark it as claimed.
  const follow = (artistId: string, networks: string[]) => {
    const challenge = followChallenges.of(fan, artistId);
    networks.forEach((network) => followChallenges.follow(challenge, network));
    return challenge;
  };
  follow('vellora', ['instagram', 'youtube']);
  follow('ondrel', ['instagram', 'youtube', 'twitter', 'discord', 'tiktok']);
  follow('pyxane', ['instagram', 'youtube']).isClaimed = true;
}
