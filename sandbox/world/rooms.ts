import type { AspectRatio } from '@/domain/rooms/vocabulary';
import type { AcceptLanguage } from '@/utils/acceptLanguage';
import { ApiError } from '../http/errors';
import type { LocalText } from '../http/language';
import type { Clock } from './clock';
import type { People } from './people';
import type { Replay } from './seed/replays';

/** A text as somebody wrote it, and what a translation makes of it. */
export interface Written {
  language: AcceptLanguage;
  text: LocalText;
}

export interface RoomReply extends Written {
  id: number;
  createdAt: string;
}

export interface RoomComment extends Written {
  id: number;
  /** A fan's, or else it is by the member whose post it is. */
  authorId?: number;
  createdAt: string;
  reportedBy: Set<number>;
  /** How many reports hide it. */
  hiddenFrom: number;
  isDeleted: boolean;
  /** The member's. */
  replies: RoomReply[];
}

export interface RoomPost extends Written {
  id: number;
  artistId: string;
  /** A path on the sandbox's address goes with the name. Who has left the group has no id any more. */
  author: { id?: number; name: string; profileImage: string };
  media: { kind: 'image' | 'video'; path: string }[];
  ratio?: AspectRatio;
  /** Of a broadcast, in place of pictures. */
  replay?: Replay;
  createdAt: string;
  comments: RoomComment[];
}

export type NewRoomPost = Omit<RoomPost, 'id' | 'comments'>;
export type NewRoomComment = Written &
  Pick<RoomComment, 'authorId'> &
  Partial<Omit<RoomComment, 'id'>>;

const byTime = (one: { createdAt: string }, other: { createdAt: string }) =>
  Date.parse(one.createdAt) - Date.parse(other.createdAt);

/** What members have posted, and what fans say to it. */
export class Rooms {
  private readonly posts: RoomPost[] = [];
  private lastId = 8000;

  constructor(
    private readonly people: People,
    private readonly clock: Clock,
  ) {}

  add(given: NewRoomPost): RoomPost {
    const post = { ...given, id: ++this.lastId, comments: [] };
    this.posts.push(post);
    return post;
  }

  say(post: RoomPost, given: NewRoomComment): RoomComment {
    const comment: RoomComment = {
      id: ++this.lastId,
      createdAt: this.clock.iso(),
      reportedBy: new Set(),
      hiddenFrom: 3,
      isDeleted: false,
      replies: [],
      ...given,
    };
    post.comments.push(comment);
    return comment;
  }

  reply(comment: RoomComment, written: Written, createdAt = this.clock.iso()): void {
    comment.replies.push({ id: ++this.lastId, createdAt, ...written });
  }

  /** Newest first. */
  of(artistId: string): RoomPost[] {
    return this.posts
      .filter((post) => post.artistId === artistId)
      .sort((one, other) => byTime(other, one) || other.id - one.id);
  }

  byId(id: unknown): RoomPost {
    return found(this.posts.find((post) => post.id === Number(id)));
  }

  commentById(post: RoomPost, id: unknown): RoomComment {
    return found(this.comments(post).find((comment) => comment.id === Number(id)));
  }

  /** Oldest first. What is hidden or deleted stays only for the replies to it. */
  comments(post: RoomPost): RoomComment[] {
    return post.comments
      .filter(({ authorId }) => authorId === undefined || this.people.byId(authorId))
      .filter((comment) => this.isReadable(comment) || comment.replies.length > 0)
      .sort((one, other) => byTime(one, other) || one.id - other.id);
  }

  isReadable(comment: RoomComment): boolean {
    return !comment.isDeleted && !this.isBlinded(comment);
  }

  isBlinded({ reportedBy, hiddenFrom }: RoomComment): boolean {
    return reportedBy.size >= hiddenFrom;
  }
}

function found<Thing>(thing: Thing | undefined): Thing {
  if (!thing) throw new ApiError(404, 'NOT_FOUND');
  return thing;
}
