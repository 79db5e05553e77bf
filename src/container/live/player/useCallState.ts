import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import type { CallState, VideoCall } from '@/platform/video';

const noCall = createStore<CallState>(() => ({
  callingState: 'idle',
  isLive: false,
  endedAt: null,
  custom: {},
  participants: [],
}));

/** What the service tells of a call; nothing is going on as long as there is none. */
export const useCallState = <Part>(
  call: VideoCall | undefined,
  select: (state: CallState) => Part,
): Part => useStore(call?.state ?? noCall, select);
