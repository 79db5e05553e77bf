import { useEffect, useEffectEvent, useState } from 'react';
import { streamClient } from '@/core/live/streamClient';
import { parseStoredJson } from '@/core/storage';
import { useSuspenseGetMe } from '@/data';
import { useServiceUser } from '../connection/useServiceUser';
import type { ArtistLike } from '../panels';

/** The fan's messages that the member has liked during this visit, and what is shown of the newest. */
export function useArtistLike() {
  const { nickname } = useSuspenseGetMe().meData;
  const { profileImage } = useServiceUser();
  const [artistLikeList, setArtistLikeList] = useState<ArtistLike[]>([]);
  const [isNewArtistLike, setIsNewArtistLike] = useState(false);
  const [isShowRevealAnimation, setIsShowRevealAnimation] = useState(false);
  const [isRevealedLikeAnimation, setIsRevealedLikeAnimation] = useState(false);

  const receive = useEffectEvent((text: string | undefined) => {
    const message = parseStoredJson<Pick<ArtistLike, 'id' | 'text'> | null>(text, null);
    if (!message) return;
    setArtistLikeList((likes) => [...likes, { ...message, nickname, profileImage }]);
    setIsNewArtistLike(true);
    setIsShowRevealAnimation(true);
  });
  useEffect(() => streamClient.chatClient.on('artist-like', ({ text }) => receive(text)), []);

  return {
    artistLikeList,
    isNewArtistLike,
    setIsNewArtistLike,
    isShowRevealAnimation,
    isRevealedLikeAnimation,
    handleRevelLottiePress: () => {
      setIsShowRevealAnimation(false);
      setIsRevealedLikeAnimation(true);
    },
    handleLikeAnimationFinish: () => setIsRevealedLikeAnimation(false),
  };
}
