import type { ValueOf } from '@/utils/constantRecord';

/** A member's channel, as it stands for one fan. */
export interface Channel {
  /** The member's id. */
  id: number;
  /** The member's name. */
  name: string;
  profileImageUrl: string;
  isConnected: boolean;
  /** "#rrggbb" */
  primaryColorHex: string;
  /** Since the fan joined it. */
  daysTogether: number;
}

/** Which of an artist's channels a reader wants. */
export const ChannelListType = { ALL: 'all', CONNECTED: 'connected' } as const;
export type ChannelListType = ValueOf<typeof ChannelListType>;
