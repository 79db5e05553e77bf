import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSuspenseGetMe } from '@/data';
import { useArtistStore } from '@/stores';
import {
  liveSessionUserTokenQuery,
  useGetLiveSessionUserToken,
} from './useGetLiveSessionUserToken';
import { useStreamClient } from './useStreamClient';

interface ChatWrapperParams {
  liveSessionId: number;
  /** Whether the fan has joined the member's channel, without which there is no chat. */
  isChatConnect?: boolean;
  videoCallId?: string;
  chatChannelId?: string;
}

/** How the fan appears in the chat. */
function useServiceUser() {
  const { meData } = useSuspenseGetMe();
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
  const profile = meData.profile.find((one) => one.artistName === artistId);
  return { id: `user_${meData.id}`, profileImage: profile?.image.thumbnail ?? '' };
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
