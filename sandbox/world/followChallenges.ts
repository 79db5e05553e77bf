import { ApiError } from '../http/errors';
import { requireArtist, type ArtistGroup } from './artists';
import type { Person } from './people';
import { runningCollection } from './startChallenges';

const PREFIX = 'sns-follow-';

export interface FollowChallenge {
  id: string;
  artist: ArtistGroup;
  /** The artist's accounts that the fan follows, by network. */
  followed: Set<string>;
  isClaimed: boolean;
}

export const networksOf = ({ artist }: FollowChallenge) => Object.keys(artist.snsLink);
export const isCompleted = (challenge: FollowChallenge) =>
  networksOf(challenge).every((network) => challenge.followed.has(network));
export const followReward = ({ artist }: FollowChallenge) =>
  runningCollection(artist, artist.members.at(-1)!, '108D');

/** A card for following all accounts of an artist, once for each fan. */
export class FollowChallenges {
  private readonly all = new Map<string, FollowChallenge>();

  of(person: Person, artistId: string): FollowChallenge {
    const key = `${person.id}/${artistId}`;
    const artist = requireArtist(artistId);
    const challenge = this.all.get(key) ?? {
      id: PREFIX + artist.id,
      artist,
      followed: new Set(),
      isClaimed: false,
    };
    this.all.set(key, challenge);
    return challenge;
  }

  byId(person: Person, id: string): FollowChallenge | undefined {
    return id.startsWith(PREFIX) ? this.of(person, id.slice(PREFIX.length)) : undefined;
  }

  follow(challenge: FollowChallenge, network: string): void {
    if (!networksOf(challenge).includes(network)) {
      throw new ApiError(404, 'CHALLENGE_STAGE_NOT_FOUND');
    }
    if (challenge.followed.has(network)) throw new ApiError(409, 'BAD_REQUEST');
    challenge.followed.add(network);
  }
}
