import type { Channel } from '@/domain/channels';
import { useArtistSuspenseQuery } from '../artistQueries';
import { channelListOptions } from './channelListQuery';

export const channelDetailAdapter = (channels: readonly Channel[], channelId: number) =>
  channels.find(({ id }) => id === channelId);

/** One member's channel, if it is the selected artist's. The screen waits for it. */
export const useGetChannelDetail = ({ channelId }: { channelId: number }) =>
  useArtistSuspenseQuery({
    ...channelListOptions,
    select: (channels) => channelDetailAdapter(channels, channelId),
  });
