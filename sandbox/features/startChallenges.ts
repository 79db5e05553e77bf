import type {
  AttendanceChallenge,
  AttendanceStage,
  AvailableAttendancesRes,
  GridableArtistMember,
} from '@/domain/attendance';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist, type ArtistGroup, type ArtistMember } from '../world/artists';
import { cardRecord, claimedCard, picturesOf } from '../world/cardRecord';
import { collectionById } from '../world/cards';
import { DAY } from '../world/clock';
import { giveCard } from '../world/giveCard';
import {
  MISSIONS,
  rewardOf,
  runningCollection,
  SPECIAL_REWARDS,
  type StartChallenge,
} from '../world/startChallenges';

interface NewChallenge {
  /** The e-mail address of whoever gets it. */
  to: string;
  artistId?: string;
  /** How many missions are done already. Left out, the fan has yet to choose a member. */
  done?: number;
  /** Until it ends; below zero it has ended. */
  hours?: number;
}

const BOUND = { boundBy: 'challenge-reward' } as const;

/** The challenge of new fans: a member is chosen, eight missions are done, and a special card claimed. */
const startChallenges: Feature = ({ world, routes, url }) => {
  const specialsOf = (artist: ArtistGroup, member: ArtistMember) =>
    SPECIAL_REWARDS.map((no) => collectionById(runningCollection(artist, member, no)));

  const stageOf = (challenge: StartChallenge, name: string, index: number): AttendanceStage => {
    const card = challenge.cards[name];
    const reward = collectionById(rewardOf(challenge, name));
    const { collectionNo, season, member, artist } = reward;
    return {
      name,
      number: index + 1,
      completed: Boolean(card),
      reward: { collections: [{ collectionNo, season, member, class: reward.class, artist }] },
      ...(card && { claimedVossel: claimedCard(card, url) }),
    };
  };

  const challengeRecord = (challenge: StartChallenge): AttendanceChallenge => {
    const { id, artist, endAt, member, special } = challenge;
    return {
      id,
      endAt,
      rewardMember: member?.name,
      rewardMemberColor: member?.colour,
      stages: member ? MISSIONS.map((name, index) => stageOf(challenge, name, index)) : [],
      reward: (member ? [member] : artist.members)
        .flatMap((each) => specialsOf(artist, each))
        .map((design) => ({ collectionImage: picturesOf(design, url).frontImage })),
      ...(special && {
        claimedVossel: {
          ...claimedCard(special, url),
          accentColor: special.collection.accentColor,
          backgroundColor: special.collection.backgroundColor,
          season: special.collection.season,
          editionKind: 'Start',
        },
      }),
    };
  };

  routes.get('/bff/v4/attendances', ({ person, query }): AvailableAttendancesRes => {
    const artist = requireArtist(query.get('artistId'));
    const challenge = world.startChallenges.of(person, artist.id);
    return {
      challenge: challenge && challengeRecord(challenge),
      totalRewardUserCount: 1_284,
      totalRewardVosselCount: 9_731,
    };
  });

  routes.get('/bff/v4/attendances/gridable-artist-members', ({ query }): GridableArtistMember[] => {
    const artist = requireArtist(query.get('artistId'));
    // The last one's cards come out in a few days.
    const opensLater = artist.members.at(-1);
    return artist.members.map((member) => ({
      artistMember: {
        id: member.id,
        name: member.name,
        profileImageUrl: url + member.profileImage,
      },
      gridActiveAt: member === opensLater ? world.clock.iso(3 * DAY) : null,
      isGridable: true,
      rewardCollections: specialsOf(artist, member).map((design) => ({
        collectionImage: picturesOf(design, url).frontImage,
      })),
    }));
  });

  routes.post('/bff/v4/attendances/:id/pick-member', ({ person, params, query }) => {
    const challenge = world.startChallenges.requireRunning(person, params.id);
    const memberId = Number(query.get('artistMemberId'));
    const member = challenge.artist.members.find(({ id }) => id === memberId);
    if (!member) throw new ApiError(404, 'ARTIST_MEMBER_NOT_FOUND');
    if (challenge.member) throw new ApiError(409, 'BAD_REQUEST');
    challenge.member = member;
    return {};
  });

  routes.post('/bff/v3/attendances/:id/complete', async ({ person, params, query }) => {
    const challenge = world.startChallenges.requireRunning(person, params.id);
    const mission = query.get('stageName') ?? '';
    if (!challenge.member || !MISSIONS.includes(mission)) {
      throw new ApiError(404, 'CHALLENGE_STAGE_NOT_FOUND');
    }
    if (challenge.cards[mission]) throw new ApiError(409, 'BAD_REQUEST');
    challenge.cards[mission] = await giveCard(world, person, rewardOf(challenge, mission), BOUND);
    return {};
  });

  routes.post('/bff/v4/attendances/:id/challenge-complete', async ({ person, params }) => {
    const challenge = world.startChallenges.requireRunning(person, params.id);
    const { artist, member, cards, special } = challenge;
    const isDone = MISSIONS.every((mission) => cards[mission]);
    if (!member || !isDone || special) throw new ApiError(409, 'BAD_REQUEST');
    const no = SPECIAL_REWARDS[person.id % SPECIAL_REWARDS.length]!;
    challenge.special = await giveCard(world, person, runningCollection(artist, member, no), BOUND);
    return cardRecord(challenge.special, url);
  });

  routes.post('/sandbox/start-challenge', async ({ body }) => {
    const { to, artistId = 'vellora', done, hours = 20 } = body as unknown as NewChallenge;
    const person = world.people.byEmail(String(to));
    if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
    const endAt = world.clock.iso(hours * 60 * 60 * 1000);
    const challenge = world.startChallenges.begin(person, artistId, endAt);
    if (done !== undefined) challenge.member = challenge.artist.members[0];
    for (const mission of MISSIONS.slice(0, done ?? 0)) {
      challenge.cards[mission] = await giveCard(world, person, rewardOf(challenge, mission), BOUND);
    }
    return { challengeId: challenge.id };
  });
};
export default startChallenges;
