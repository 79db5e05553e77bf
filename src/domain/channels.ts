import { tavioHttpClient } from '@/core/api';

/** A member's channel, as it stands for one fan. */
export interface Channel {
  id: number;
  /** The member's name. */
  name: string;
  profileImageUrl: string;
  isConnected: boolean;
  primaryColorHex: string;
  /** Since the fan joined it. */
  daysTogether: number;
}

const V3 = '/bff/v3/channels';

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
