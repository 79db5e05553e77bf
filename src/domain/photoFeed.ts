/** One post of the photo feed. */
export interface Post {
  id: number;
  image: { thumbnail: string; large: string };
  artist: { title: string; profileImage: string };
  /** The members tagged on the post. */
  artistMembers: { name: string; profileImage: string; title: string }[];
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
  /** Only on posts read from the archive. */
  archiveNo?: number;
  /** Set by the full-screen feed on a start post that the server no longer lists. */
  isDisappeared?: boolean;
}
