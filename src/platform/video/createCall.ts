import { createStore } from 'zustand/vanilla';
import { inOrder } from '@/utils/inOrder';
import { onServiceEvent } from '../hosted/hostedService';
import type { CallRecord, CallState, VideoCall } from './contract';

/** A call as the service tells it. */
export interface CallNews extends CallRecord {
  id: string;
  /** Grows with each change. */
  version: number;
}

export type AskVideoService = <Answer>(
  operation: 'join' | 'leave',
  call: { type: string; id: string; stream?: string },
) => Promise<Answer>;

const notJoined: CallState = {
  callingState: 'idle',
  isLive: false,
  endedAt: null,
  custom: {},
  participants: [],
};

export function createCall(type: string, id: string, ask: AskVideoService): VideoCall {
  const state = createStore<CallState>(() => notJoined);
  const next = inOrder();
  let version = -1;
  let stopListening = () => {};

  const show = (news: CallNews) => {
    if (news.id !== id || news.version <= version) return;
    version = news.version;
    const { isLive, endedAt, custom, participants } = news;
    state.setState({ isLive, endedAt, custom, participants });
  };

  return {
    type,
    id,
    state,
    join: () =>
      next(async () => {
        const { callingState } = state.getState();
        if (callingState === 'joined') return;
        state.setState({ callingState: 'joining' });
        // First, so that nothing is missed in between.
        stopListening = onServiceEvent('video', 'call', show);
        try {
          const { stream, ...news } = await ask<CallNews & { stream: string }>('join', {
            type,
            id,
          });
          show(news);
          state.setState({ callingState: 'joined', stream });
        } catch (failure) {
          stopListening();
          state.setState({ callingState });
          throw failure;
        }
      }),
    leave: () =>
      next(async () => {
        const { callingState, stream } = state.getState();
        if (callingState === 'left') return;
        stopListening();
        state.setState({ callingState: 'left', stream: undefined });
        if (callingState === 'joined') await ask('leave', { type, id, stream });
      }),
  };
}
