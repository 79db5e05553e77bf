import { tavioHttpClient } from '@/core/api';
import type { FormFile } from '../user';
import type {
  GetArchivedMimorasRes,
  GetMimorasRes,
  GetMimoraTagsRes,
  GetTopMimorasRes,
  MimoraArchiveStatus,
  MimoraTagFilter,
  PostRecord,
} from './records';

type Headers = Record<string, string>;

interface PageParams {
  artistId: string;
  limit: number;
  /** On which side of the cursor the page lies: the past or the future. */
  seekDirection: 'before_than' | 'after_than';
  sort: 'desc' | 'asc';
}

export interface OwnedMimorasParams extends PageParams {
  /** Whether the page holds the cursor's post too. */
  includeFromPost: boolean;
  fromPostId?: number | string;
}

export interface MimorasParams extends OwnedMimorasParams {
  sortBy: 'id' | 'like';
  artistMemberIds?: number[];
  inTagIds?: number[];
}

export interface ArchivedMimorasParams extends PageParams {
  includeFromArchive: boolean;
  fromArchiveNo?: number | string;
}

export interface NewMimora {
  file: FormFile;
  artistId?: string;
  artistMemberIds?: number[];
  tagId?: number;
}

export interface MimoraReport {
  /** One of `ReportType`. */
  reportTypeId: number;
  reason: string;
}

const V3 = '/bff/v3/mimoras';
/** Ids may come from a link. */
const pathOf = (postId: number | string) => `${V3}/${encodeURIComponent(postId)}`;

const get = <Body>(url: string, headers?: Headers, params?: object) =>
  tavioHttpClient<Body>({ method: 'GET', url, params, headers });

function formOf({ file, artistId, artistMemberIds = [], tagId }: NewMimora): FormData {
  const form = new FormData();
  form.append('file', file as Blob);
  if (artistId !== undefined) form.append('artistId', artistId);
  for (const id of artistMemberIds) form.append('artistMemberIds', String(id));
  if (tagId !== undefined) form.append('tagId', String(tagId));
  return form;
}

/** The server's operations on the photo feed. */
export const getMimora = () => ({
  mimoraControllerGetMimoras: (params: MimorasParams, headers?: Headers) =>
    get<GetMimorasRes>(V3, headers, params),
  mimoraControllerGetOwnedMimoras: (params: OwnedMimorasParams, headers?: Headers) =>
    get<GetMimorasRes>(`${V3}/owned`, headers, params),
  mimoraControllerGetTopMimoras: (params: { artistId: string }, headers?: Headers) =>
    get<GetTopMimorasRes>(`${V3}/top`, headers, params),
  mimoraControllerGetArchivedMimoras: (params: ArchivedMimorasParams, headers?: Headers) =>
    get<GetArchivedMimorasRes>(`${V3}/archived`, headers, params),
  mimoraControllerGetMimoraTags: (headers?: Headers) =>
    get<GetMimoraTagsRes>(`${V3}/tags`, headers),
  mimoraControllerGetArchivedMimoraStatus: (artistId: string) =>
    get<MimoraArchiveStatus>(`${V3}/archived/${encodeURIComponent(artistId)}/status`),
  mimoraControllerGetMimoraTagsFilter: (headers?: Headers) =>
    get<MimoraTagFilter[]>(`${V3}/tags/filter`, headers),
  mimoraControllerGetMimoraPost: (postId: number | string, headers?: Headers) =>
    get<PostRecord>(pathOf(postId), headers),
  mimoraControllerDeletePost: (postId: number | string) =>
    tavioHttpClient({ method: 'DELETE', url: pathOf(postId) }),
  mimoraControllerReportMimora: (postId: number | string, body: MimoraReport) =>
    tavioHttpClient({
      method: 'POST',
      url: `${pathOf(postId)}/report`,
      data: body,
      headers: { 'Content-Type': 'application/json' },
    }),
  mimoraControllerCreateMimora: (mimora: NewMimora, headers?: Headers) =>
    tavioHttpClient<PostRecord>({
      method: 'POST',
      url: `${V3}/post`,
      data: formOf(mimora),
      headers: { 'Content-Type': 'multipart/form-data', ...headers },
    }),
  mimoraControllerLikeMimoraPost: (postId: number | string) =>
    tavioHttpClient({ method: 'POST', url: `${pathOf(postId)}/like` }),
  mimoraControllerUnlikeMimoraPost: (postId: number | string) =>
    tavioHttpClient({ method: 'DELETE', url: `${pathOf(postId)}/like` }),
});
