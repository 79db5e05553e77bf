import { ApiError } from '../http/errors';
import { requireArtist, type ArtistGroup, type ArtistMember } from './artists';
import { pathOf, type Card } from './cards';
import { DAY, type Clock } from './clock';
import type { Person } from './people';

/** The missions, each named by the one word that its slot has room for. */
export const MISSIONS = ['Class', 'Photo', 'Room', 'Pin', 'Vote', 'Connect', 'Mimora', 'Shop'];
/** Each gives a card of its own number. */
const REWARDS = ['101D', '102D', '103D', '104P', '105D', '106D', '107D', '108D'];
/** One of them ends the challenge. */
export const SPECIAL_REWARDS = ['201D', '202D'];

export interface StartChallenge {
  id: string;
  artist: ArtistGroup;
  endAt: string;
  /** Whose cards it gives, once the fan has chosen. */
  member?: ArtistMember;
  /** The cards that the missions have given, by mission. */
  cards: Record<string, Card>;
  /** What the whole of it has given. */
  special?: Card;
}

/** The collection of the running season with this number. */
export const runningCollection = (artist: ArtistGroup, member: ArtistMember, no: string) =>
  pathOf(artist.id, artist.seasons.at(-1)!.title, member.name, no);

export const rewardOf = (
  { artist, member }: Pick<StartChallenge, 'artist' | 'member'>,
  mission: string,
) => runningCollection(artist, member!, REWARDS[MISSIONS.indexOf(mission)]!);

/** What new fans can do in their first day with an artist. */
export class StartChallenges {
  private readonly byId = new Map<string, StartChallenge>();

  constructor(private readonly clock: Clock) {}

  /** Ends the one that they had. */
  begin(person: Person, artistId: string, endAt: string): StartChallenge {
    const id = `start-${person.id}-${artistId}`;
    const challenge = { id, artist: requireArtist(artistId), endAt, cards: {} };
    this.byId.set(id, challenge);
    return challenge;
  }

  /** Everybody who signed up less than a day ago has one for each artist whom they follow. */
  of(person: Person, artistId: string): StartChallenge | undefined {
    const begun = this.byId.get(`start-${person.id}-${artistId}`);
    const endsAt = Date.parse(person.createdAt) + DAY;
    const isNew = person.following[artistId] && endsAt > this.clock.now();
    return (
      begun ?? (isNew ? this.begin(person, artistId, new Date(endsAt).toISOString()) : undefined)
    );
  }

  /** For the person's own doing, which comes too late when the challenge has ended. */
  requireRunning(person: Person, challengeId: string | undefined): StartChallenge {
    const artistIds = Object.keys(person.following);
    const own = artistIds.map((artistId) => this.of(person, artistId));
    const challenge = own.find((candidate) => candidate?.id === challengeId);
    if (!challenge) throw new ApiError(404, 'CHALLENGE_NOT_FOUND');
    if (Date.parse(challenge.endAt) <= this.clock.now()) throw new ApiError(400, 'CHALLENGE_ENDED');
    return challenge;
  }
}
