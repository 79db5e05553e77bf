import { getHttpClient, getLanguageHeader } from '@/core/api';
import type { LiveClip } from './records';

export const V3 = '/bff/v3/live-clips';

type Id = string | number;

/** Ids come from links too, and must not lead to another address. */
export const liveClipPath = (id: Id) => `${V3}/${encodeURIComponent(id)}`;

interface LiveClipListParams {
  skip: number;
  take: number;
  artistId: string;
  channelIds: number[];
}

/** Replays in the language of the app. */
export const liveClipsApi = {
  getLiveClip: (liveClipId: Id) =>
    getHttpClient().get<LiveClip>(liveClipPath(liveClipId), { headers: getLanguageHeader() }),
  getLiveClipList: (params: LiveClipListParams) =>
    getHttpClient().get<LiveClip[]>(V3, { params, headers: getLanguageHeader() }),
};
