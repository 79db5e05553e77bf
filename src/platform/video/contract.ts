import type { StoreApi } from 'zustand';
import type { LogSink, ServiceUser } from '../chat/contract';

export interface VideoClientOptions {
  apiKey: string;
  log: LogSink;
  /** Told of each connection that failed, with the failure and the user. */
  onConnectFailure(failure: unknown, user: ServiceUser): void;
}

export interface VideoClient {
  readonly hasUser: boolean;
  connectUser(user: ServiceUser, token: string): Promise<void>;
  disconnectUser(): Promise<void>;
  /** A call of its own each time. It asks the service only when it is joined. */
  call(type: string, id: string): VideoCall;
}

export type CallingState = 'idle' | 'joining' | 'joined' | 'left';

export interface CallParticipant {
  userId: string;
  name: string;
  /** Address of their picture, or an empty text. */
  image: string;
  /** What they send to be seen: their camera, their screen, both or nothing. */
  tracks: readonly ('video' | 'screen')[];
}

/** What the service tells of a call. */
export interface CallRecord {
  /** Whether it is being broadcast. */
  isLive: boolean;
  endedAt: string | null;
  /** Whatever the broadcasting side adds for its viewers. */
  custom: Readonly<Record<string, unknown>>;
  /** Those who broadcast. */
  participants: readonly CallParticipant[];
}

export interface CallState extends CallRecord {
  callingState: CallingState;
  /** Where the broadcast plays, as long as the call is joined. */
  stream?: string;
}

/**
 * A broadcast that the user watches. Joining and leaving follow one another in the order in which they
 * were asked for.
 */
export interface VideoCall {
  readonly type: string;
  readonly id: string;
  /** Stays true to the service while the call is joined, also across a broken connection. */
  readonly state: StoreApi<CallState>;
  join(): Promise<void>;
  leave(): Promise<void>;
}
