import { ApiError } from '../http/errors';
import { DAY, type Clock } from './clock';
import type { People, Person } from './people';

/** One photo that a fan has posted for an artist. */
export interface FanPost {
  id: number;
  artistId: string;
  ownerId: number;
  memberIds: readonly number[];
  tagId: number;
  /** Paths on the sandbox's address. */
  image: { thumbnail: string; large: string };
  /** Milliseconds. */
  createdAt: number;
  /** Likes of fans who are not in the sandbox. */
  otherLikes: number;
  /** Ids of the people who like it, and of those who have reported it. */
  likedBy: Set<number>;
  reportedBy: Set<number>;
  /** Moderation has hidden it. */
  isBlinded: boolean;
  isDeleted: boolean;
  /** Its number in the archive. Null once its day is over and nobody wants to keep it. */
  archiveNo?: number | null;
}

export type NewFanPost = Pick<
  FanPost,
  'artistId' | 'ownerId' | 'memberIds' | 'tagId' | 'image' | 'createdAt'
> &
  Partial<Pick<FanPost, 'otherLikes' | 'isBlinded'>>;

const BEST = 12;

export const likesOf = ({ otherLikes, likedBy }: FanPost) => otherLikes + likedBy.size;

/** What fans have posted. A post is on the board of its day, and then in the archive if somebody likes it. */
export class PhotoFeed {
  private readonly posts: FanPost[] = [];
  private nextId = 2001;

  /** `archivedBefore` says how many posts of each artist were archived before the sandbox's time. */
  constructor(
    private readonly people: People,
    private readonly clock: Clock,
    readonly archivedBefore: Readonly<Record<string, number>>,
  ) {}

  add(given: NewFanPost): FanPost {
    const post: FanPost = {
      id: this.nextId++,
      otherLikes: 0,
      likedBy: new Set(),
      reportedBy: new Set(),
      isBlinded: false,
      isDeleted: false,
      ...given,
    };
    this.posts.push(post);
    return post;
  }

  isExpired({ createdAt }: FanPost): boolean {
    return createdAt + DAY <= this.clock.now();
  }

  today(artistId: string): FanPost[] {
    return this.of(artistId).filter((post) => !this.isExpired(post));
  }

  /** The posts of today that most people like, the first one first. */
  best(artistId: string): FanPost[] {
    return this.today(artistId)
      .filter((post) => likesOf(post) > 0 && !post.isBlinded)
      .sort((one, other) => likesOf(other) - likesOf(one) || other.id - one.id)
      .slice(0, BEST);
  }

  archived(artistId: string): (FanPost & { archiveNo: number })[] {
    return this.of(artistId).filter((post): post is FanPost & { archiveNo: number } =>
      Boolean(post.archiveNo),
    );
  }

  owned(person: Person, artistId: string): FanPost[] {
    return this.of(artistId).filter(({ ownerId }) => ownerId === person.id);
  }

  byId(id: unknown): FanPost {
    const post = this.find(id);
    if (!post || !this.isThere(post)) throw new ApiError(404, 'NOT_FOUND');
    this.archive(post.artistId);
    return post;
  }

  /** Also one that has been deleted: a page may begin at it. */
  find(id: unknown): FanPost | undefined {
    return this.posts.find((post) => post.id === Number(id));
  }

  private of(artistId: string): FanPost[] {
    this.archive(artistId);
    return this.posts.filter((post) => post.artistId === artistId && this.isThere(post));
  }

  /** Whoever deletes their account takes their posts along. */
  private isThere({ isDeleted, ownerId }: FanPost): boolean {
    return !isDeleted && this.people.byId(ownerId) !== undefined;
  }

  /** Numbers the posts whose day has ended since somebody last looked, oldest first. */
  private archive(artistId: string): void {
    const ofArtist = this.posts.filter((post) => post.artistId === artistId);
    const numbers = ofArtist.map(({ archiveNo }) => archiveNo ?? 0);
    let last = Math.max(this.archivedBefore[artistId] ?? 0, ...numbers);
    for (const post of ofArtist.sort((one, other) => one.createdAt - other.createdAt)) {
      if (post.archiveNo !== undefined || !this.isExpired(post) || !this.isThere(post)) continue;
      post.archiveNo = likesOf(post) > 0 && !post.isBlinded ? ++last : null;
    }
  }
}
