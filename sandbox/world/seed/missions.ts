/*
 * Puts people at different points of the Start challenge: nothing done, four missions, seven and
 * eight. One list drives two steps that have to run in order. dealMissionCards issues the reward
 * cards and returns their token ids by email; beginFirstChallenges then opens the challenges and
 * finds the same cards through ownedCards, so they must belong to their owners by then.
 */
import { requireArtist } from '../artists';
import type { Cards } from '../cards';
import type { Clock } from '../clock';
import { ownedCards, type Holdings } from '../ownedCards';
import type { People } from '../people';
import { MISSIONS, rewardOf, type StartChallenge, type StartChallenges } from '../startChallenges';

/**
 * Milliseconds, to match the offsets of clock.iso.
 */
const HOUR = 60 * 60 * 1000;

interface BegunChallenge {
  email: string;
  artistId: string;
  /** Left out, nobody has been chosen yet. */
  memberName?: string;
  /** How many missions have been done. */
  done: number;
}

/**
 * A person may appear once for each artist. done counts from the front of MISSIONS, so 4 stands
 * for the first four in that order, not for any four.
 */
const begun: readonly BegunChallenge[] = [
  { email: 'fan@tavio.test', artistId: 'ondrel', memberName: 'Tevrin', done: 4 },
  { email: 'missions@tavio.test', artistId: 'vellora', done: 0 },
  { email: 'missions@tavio.test', artistId: 'ondrel', memberName: 'Oskell', done: 7 },
  { email: 'missions@tavio.test', artistId: 'pyxane', memberName: 'Korva', done: 8 },
];

/**
 * Without a memberName no member matches and the result is undefined, which stands for a choice
 * not made yet. A misspelt name ends the same way, without an error.
 */
const memberOf = ({ artistId, memberName }: BegunChallenge) =>
  requireArtist(artistId).members.find(({ name }) => name === memberName);

/** The cards that missions have given before the sandbox starts. */
export const dealMissionCards = (
  cards: Cards,
  clock: Clock,
): [email: string, tokenIds: number[]][] =>
  begun.map((challenge) => {
    // Stands in for the challenge, which doesn't exist yet. rewardOf has to give the same id for
    // it as for the real challenge later, or the card isn't found again.
    const design = { artist: requireArtist(challenge.artistId), member: memberOf(challenge) };
    // boundBy is the mark by which beginFirstChallenges tells these rewards from the person's
    // other cards.
    const issue = { boundBy: 'challenge-reward', at: clock.iso(-2 * HOUR) } as const;
    const given = MISSIONS.slice(0, challenge.done).map((mission) =>
      cards.issue(rewardOf(design, mission), issue),
    );
    return [challenge.email, given.map(({ tokenId }) => tokenId)];
  });

interface FirstWorld extends Holdings {
  people: People;
  clock: Clock;
  startChallenges: StartChallenges;
}

export function beginFirstChallenges(world: FirstWorld): void {
  for (const given of begun) {
    // Needs the accounts from people.ts to be in place already.
    const person = world.people.byEmail(given.email)!;
    const endAt = world.clock.iso(20 * HOUR);
    const challenge: StartChallenge = world.startChallenges.begin(person, given.artistId, endAt);
    // Set before the loop, because rewardOf reads the challenge and must see the same artist and
    // member as when the cards were dealt.
    challenge.member = memberOf(given);
    const rewards = ownedCards(world, person, given.artistId).filter(
      ({ boundBy }) => boundBy === 'challenge-reward',
    );
    for (const mission of MISSIONS.slice(0, given.done)) {
      const id = rewardOf(challenge, mission);
      // Matched by collection id, so the order in which the cards are owned doesn't matter.
      challenge.cards[mission] = rewards.find(({ collection }) => collection.collectionId === id)!;
    }
  }
}
