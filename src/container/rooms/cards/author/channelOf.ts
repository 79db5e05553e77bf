import type { Channel } from '@/domain/channels';

/** The channel of the room, or all of the artist's. Missing until they have been read. */
export type ChannelInfo = Channel | Channel[] | undefined;

/** The channel of the member with this name. A former member has none. */
export const channelOf = (channelInfo: ChannelInfo, name: string): Channel | undefined =>
  Array.isArray(channelInfo) ? channelInfo.find((channel) => channel.name === name) : channelInfo;
