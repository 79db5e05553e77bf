/** One post as the server sends it. */
export interface PostRecord {
  id: number;
  /** The thumbnail is for lists. */
  image: { thumbnail: string; large: string };
  artist: { title: string; profileImage: string };
  /** The members who are tagged. A post that was just created may come without. */
  artistMembers?: { name: string; profileImage: string }[];
  owner: { id: number; nickname: string };
  totalLikeCount: number;
  isLikedPost: boolean;
  /** Moderation has hidden the post. */
  isBlinded: boolean;
  isReportedPost: boolean;
  /** The post's time on the today board is over. */
  isExpired: boolean;
  isArchived: boolean;
  createdAt: string;
}

export type GetMimorasRes = PostRecord[];

/** Rank 1 is the top post. */
export type GetTopMimorasRes = { post: PostRecord; rank: number }[];

export type GetArchivedMimorasRes = { archiveNo: number; post: PostRecord }[];

/** One artist's archive in numbers. */
export interface MimoraArchiveStatus {
  postCount: number;
  likeCount: number;
  followerCount: number;
  fandomName: string;
}

export interface MimoraTag {
  id: number;
  /** In the language that was asked for. */
  content: string;
  /** For events. */
  aliasKey: string;
  displayOrder: number;
}

/** Where pictures come from, each with the types of pictures that come from there. */
export type GetMimoraTagsRes = { tag: MimoraTag; children: { tag: MimoraTag }[] }[];

/** Tags that a fan filters by together. */
export interface MimoraTagFilter {
  /** On the group's chip. No two groups have the same. */
  content: string;
  /** For events. */
  filterGroup: string;
  tags: { id: number; isCreatedByMySelf: boolean }[];
}
