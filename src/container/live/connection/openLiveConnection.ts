import { streamClient } from '@/core/live/streamClient';
import { AppLogger, StreamVideoLogger } from '@/core/logger';
import type { ChatChannel, ServiceUser } from '@/platform/chat';
import { reachability } from '@/platform/reachability';
import { shell } from '@/platform/shell';
import type { VideoCall } from '@/platform/video';

const LIVESTREAM = 'livestream';
const TRY_AGAIN_AFTER_MS = 10_000;
/** What the chat service says of a channel that it is still setting up. */
const NOT_READY = 'error code 70';

export interface LiveConnectionRequest {
  user: ServiceUser;
  token: string;
  /** Empty for whoever has no call to watch, or no chat to read. */
  videoCallId: string;
  chatChannelId: string;
  /** Asks for another token once a service has refused the one that was given. */
  renewToken(): Promise<string>;
}

export interface LiveConnectionState {
  call?: VideoCall;
  channel?: ChatChannel;
  /** Why there is no channel. */
  error: unknown;
}

const { chatClient, videoClient } = streamClient;

/**
 * Connects a fan to the chat and the call of one broadcast, and goes on trying until both are there. Returns
 * what ends all of it, also what is still under way.
 */
export function openLiveConnection(
  { user, videoCallId, chatChannelId, renewToken, ...request }: LiveConnectionRequest,
  onChange: (state: LiveConnectionState) => void,
): () => void {
  let { token } = request;
  let isOpen = true;
  let state: LiveConnectionState = { error: null };

  const change = (changes: Partial<LiveConnectionState>) => {
    if (!isOpen) return;
    state = { ...state, ...changes };
    onChange(state);
  };

  async function connect(service: 'chat' | 'video'): Promise<boolean> {
    let result = await streamClient.connect(service, user, token);
    if (result === 'refused' && isOpen) {
      token = await renewToken();
      if (isOpen) result = await streamClient.connect(service, user, token);
    }
    return isOpen && result === 'connected';
  }

  async function enterChat(): Promise<void> {
    if (!chatChannelId || (chatClient.hasUser && state.channel)) return;
    if (!(await connect('chat'))) return;
    try {
      const filter = { cid: `${LIVESTREAM}:${chatChannelId}`, member: user.id };
      const [channel] = await chatClient.queryChannels(filter);
      if (isOpen) await channel?.watch({ presence: true });
      change({ channel, error: null });
    } catch (error) {
      AppLogger.info('chatClient connect error', error);
      if (!String(error).includes(NOT_READY)) change({ error });
    }
  }

  async function joinCall(): Promise<void> {
    if (!(await connect('video')) || !videoCallId) return;
    // Who has gone meanwhile must not hear the show behind another app.
    if (shell.appState() !== 'active') return;
    const call = state.call ?? videoClient.call(LIVESTREAM, videoCallId);
    if (!state.call) change({ call });
    await call.join();
  }

  /** Does what is missing; most of the time that is nothing. */
  const keepUp = (work: () => Promise<void>, failure: string) => {
    let isBusy = false;
    return async () => {
      if (isBusy || !isOpen || shell.appState() !== 'active') return;
      isBusy = true;
      await work().catch((error: unknown) => StreamVideoLogger.error(failure, error));
      isBusy = false;
    };
  };
  const keepChat = keepUp(enterChat, 'Error entering chat:');
  const keepCall = keepUp(joinCall, 'Error joining call:');
  const keepBoth = () => {
    void keepChat();
    void keepCall();
  };

  keepBoth();
  const timer = setInterval(keepBoth, TRY_AGAIN_AFTER_MS);
  const stopListening = [shell.onAppState(keepBoth), reachability.onChange(keepBoth)];

  return () => {
    isOpen = false;
    clearInterval(timer);
    stopListening.forEach((stop) => stop());
    const { call } = state;
    streamClient
      .disconnect()
      .catch((error: unknown) => StreamVideoLogger.error('Error disconnecting:', error))
      // The player leaves the call that it shows. This one may never have been shown.
      .then(() => call?.leave())
      .catch((error: unknown) => StreamVideoLogger.error('Error leaving call:', error));
  };
}
