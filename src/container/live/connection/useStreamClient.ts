import { useEffect, useEffectEvent, useState } from 'react';
import {
  openLiveConnection,
  type LiveConnectionRequest,
  type LiveConnectionState,
} from './openLiveConnection';

interface StreamClientParams extends Omit<LiveConnectionRequest, 'chatChannelId' | 'videoCallId'> {
  /** Without it there is no chat, only the call. */
  isChatConnect: boolean;
  videoCallId?: string;
  chatChannelId?: string;
}

const nothingYet: LiveConnectionState = { error: null };

/** The chat channel and the call of one broadcast, once they are there. */
export function useStreamClient({
  isChatConnect,
  videoCallId = '',
  chatChannelId = '',
  ...credentials
}: StreamClientParams) {
  const [{ call, channel, error }, setState] = useState(nothingYet);
  const wantedChat = isChatConnect ? chatChannelId : '';

  // Whom the fan came as holds for the visit: else each refresh of their records would interrupt the show.
  const open = useEffectEvent(() =>
    openLiveConnection({ ...credentials, videoCallId, chatChannelId: wantedChat }, setState),
  );
  useEffect(() => {
    const close = open();
    return () => {
      close();
      setState(nothingYet);
    };
  }, [videoCallId, wantedChat]);

  return { isChatConnect, call, channel, error };
}
