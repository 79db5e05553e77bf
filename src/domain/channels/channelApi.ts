import { getHttpClient, tavioHttpClient } from '@/core/api';
import type { Channel } from './Channel';

const V3 = '/bff/v3/channels';

/** What the user does with the channels of an artist's members. */
export const channelApi = {
  getChannelList: (artistId: string) =>
    getHttpClient().get<Channel[]>(V3, { params: { artistId } }),
  postConnectChannel: (artistId: string, artistMemberIds: number[]) =>
    getHttpClient().post(`${V3}/connect`, { artistId, artistMemberIds }),
  /** 400 within 7 days of joining. */
  postDisconnectChannel: (channelId: number) =>
    getHttpClient().post(`${V3}/${channelId}/disconnect`),
};

/** The server's operations on member channels. */
export const getChannel = () => ({
  channelControllerConnectChannel: (body: object) =>
    tavioHttpClient({
      method: 'POST',
      url: `${V3}/connect`,
      data: body,
      headers: { 'Content-Type': 'application/json' },
    }),
  channelControllerDisconnectChannel: (channelId: string | number) =>
    tavioHttpClient({ method: 'POST', url: `${V3}/${encodeURIComponent(channelId)}/disconnect` }),
  /** With a user, the channels as they stand for that user. */
  channelControllerGetChannels: (params: { artistId: string; userId?: number }) =>
    tavioHttpClient<Channel[]>({ method: 'GET', url: V3, params }),
  channelControllerGetConnectedChannels: (params: object) =>
    tavioHttpClient<Channel[]>({ method: 'GET', url: '/bff/v3/connected-channels', params }),
});
