import { liveSessionApi, liveSessionsAdapter, type LiveSessionRecord } from '@/domain/liveSessions';
import { mapWhole, withParts } from '@/domain/wholeRecords';
import { artistQuery, useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

interface Params {
  artistId: string;
  channelId?: number;
}

const toItems = (sessions: LiveSessionRecord[]) =>
  mapWhole(sessions, (session) => liveSessionsAdapter(withParts(session, 'channel')));

const optionsFor = (channelId?: number) => ({
  queryKey: (params: Params) =>
    QUERY_KEYS.liveSessions.list({ artistId: params.artistId, channelId: params.channelId }),
  queryFnController: (params: Params) =>
    liveSessionApi.getLiveSessionList({ skip: 0, take: 30, ...params }),
  params: { channelId },
  select: toItems,
});

export const liveSessionsQuery = (artistId: string, channelId?: number) =>
  artistQuery(optionsFor(channelId), artistId);

/** Who of the selected artist is on air, or whether one member is. The screen waits for it. */
export const useGetLiveSessions = ({ channelId }: { channelId?: number } = {}) =>
  useArtistSuspenseQuery(optionsFor(channelId));
