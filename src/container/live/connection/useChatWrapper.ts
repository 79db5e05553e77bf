import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import {
  liveSessionUserTokenQuery,
  useGetLiveSessionUserToken,
} from './useGetLiveSessionUserToken';
import { useServiceUser } from './useServiceUser';
import { useStreamClient } from './useStreamClient';

interface ChatWrapperParams {
  liveSessionId: number;
  /** Whether the fan has joined the member's channel, without which there is no chat. */
  isChatConnect?: boolean;
  videoCallId?: string;
  chatChannelId?: string;
}

/** The call and the chat of one broadcast, and whether the fan has the chat in view. */
export function useChatWrapper({ liveSessionId, isChatConnect = true, ...ids }: ChatWrapperParams) {
  const cache = useQueryClient();
  const { data: token } = useGetLiveSessionUserToken(liveSessionId);
  const user = useServiceUser();
  const renewToken = () =>
    cache.fetchQuery({ ...liveSessionUserTokenQuery(liveSessionId), staleTime: 0 });
  const { call, channel } = useStreamClient({ ...ids, isChatConnect, user, token, renewToken });

  const [isChatOn, setIsChatOn] = useState(true);
  const onChatButtonClick = () => {
    if (isChatOn) Keyboard.dismiss();
    setIsChatOn(!isChatOn);
  };
  return { channel, call, isChatOn, setIsChatOn, onChatButtonClick };
}
