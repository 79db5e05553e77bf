import { mapWhole, withParts } from '../wholeRecords';
import type { GetArchivedMimorasRes, GetMimorasRes, GetTopMimorasRes, PostRecord } from './records';

/** One post of the photo feed. */
export interface Post extends Omit<PostRecord, 'artistMembers'> {
  artistMembers?: { name: string; profileImage: string; title: string }[];
  /** Only on posts read from the archive. */
  archiveNo?: number;
  /** Set by the full-screen feed on a start post that the server no longer lists. */
  isDisappeared?: boolean;
}

export interface BestMimora extends Post {
  /** 1 is the top post. */
  rank: number;
}

export const getMimoraPostResToPost = (record: PostRecord): Post => ({
  ...record,
  totalLikeCount: record.totalLikeCount ?? 0,
  artistMembers: record.artistMembers?.map((member) => ({ ...member, title: member.name })),
});

export const createMimoraResToPost = getMimoraPostResToPost;

const toListedPost = (record: PostRecord): Post =>
  getMimoraPostResToPost(withParts(record, 'image', 'artist', 'owner'));

export const mimoraDetailDtoToPost = (records: GetMimorasRes): Post[] =>
  mapWhole(records, toListedPost);

export const mimoraDetailWithArchiveNoDtoToPost = (entries: GetArchivedMimorasRes): Post[] =>
  mapWhole(entries, (entry) => {
    const { archiveNo, post } = withParts(entry, 'archiveNo');
    return { ...toListedPost(post), archiveNo };
  });

export const getTopMimorasResToBestMimora = (entries: GetTopMimorasRes): BestMimora[] =>
  mapWhole(entries, ({ rank, post }) => ({ ...toListedPost(post), rank }));

/** Whose name and picture stand for the post: its one member's, else the artist's. */
export function subjectOf({
  artist,
  artistMembers = [],
}: Pick<Post, 'artist' | 'artistMembers'>): Post['artist'] {
  const [member] = artistMembers;
  return member && artistMembers.length === 1 ? member : artist;
}

/** Pictures of such posts are never shown clearly. */
export const isHidden = ({ isBlinded, isReportedPost }: Post) => isBlinded || isReportedPost;
