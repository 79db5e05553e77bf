import type { InfiniteData } from '@tanstack/react-query';
import {
  mimoraDetailDtoToPost,
  mimoraDetailWithArchiveNoDtoToPost,
  type GetArchivedMimorasRes,
  type GetMimorasRes,
  type Post,
} from '@/domain/photoFeed';
import { joinPages } from '../artistQueries/joinPages';

type Pages<Page> = Pick<InfiniteData<Page>, 'pages'>;

const joinPosts = joinPages(
  (page: GetMimorasRes) => page,
  ({ id }) => id,
);
const joinArchive = joinPages(
  (page: GetArchivedMimorasRes) => page,
  ({ archiveNo }) => archiveNo,
);

/** The posts of a list that has been read page by page, each once. */
export const postsOfPages = (read: Pages<GetMimorasRes>): Post[] =>
  mimoraDetailDtoToPost(joinPosts(read));

/** The same for a list of the archive. */
export const archivedPostsOfPages = (read: Pages<GetArchivedMimorasRes>): Post[] =>
  mimoraDetailWithArchiveNoDtoToPost(joinArchive(read));
