import { ENCRYPTED_HEADERS, getHttpClient } from '@/core/api';

/** The member's channel through which something is shown, as it stands for the user. */
export interface LiveChannel {
  id: number;
  /** The member's name. */
  name: string;
  isConnected: boolean;
  profileImageUrl: string;
}

/** A broadcast as the server lists it. */
export interface LiveSessionRecord {
  id: number;
  title: string;
  thumbnailImage: string;
  channel: LiveChannel;
}

/** A broadcast that is on air. */
export interface LiveSessionItem {
  id: number;
  title: string;
  thumbnailUrl: string;
  channel: LiveChannel;
}

/** One broadcast, on air or over. */
export interface LiveSessionInfo {
  id: number;
  title: string;
  thumbnailImage: string;
  startedAt: string;
  /** Null while it is on air. */
  endedAt: string | null;
  /** Empty when there is no call. */
  videoCallId: string;
  /** Empty when there is no chat. */
  chatChannelId: string;
  channel: LiveChannel;
}

export const liveSessionsAdapter = ({
  id,
  title,
  thumbnailImage,
  channel,
}: LiveSessionRecord): LiveSessionItem => ({ id, title, thumbnailUrl: thumbnailImage, channel });

const V3 = '/bff/v3/live-sessions';

interface LiveSessionListParams {
  skip: number;
  take: number;
  artistId: string;
  /** Only this member's. */
  channelId?: number;
}

/** The server's operations on broadcasts. */
export const liveSessionApi = {
  getLiveSessionList: (params: LiveSessionListParams) =>
    getHttpClient().get<LiveSessionRecord[]>(V3, { params, headers: ENCRYPTED_HEADERS }),

  getLiveSessionInfo: (liveSessionId: number) =>
    getHttpClient().get<LiveSessionInfo>(`${V3}/${liveSessionId}`, { headers: ENCRYPTED_HEADERS }),

  getLiveSessionUserToken: (liveSessionId: number) =>
    getHttpClient().get<{ callToken: string }>(`${V3}/${liveSessionId}/user-token`, {
      headers: ENCRYPTED_HEADERS,
    }),

  getLiveSessionOnAir: (artistId: string) =>
    getHttpClient().get<{ isOnAir: boolean }>(`${V3}/on-air`, { params: { artistId } }),
};
