import { Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LivestreamPlayer, useChatWrapper, useGetLiveSessionInfo } from '@/container/live';
import { LiveSessionChatWrapper } from '@/container/live/chat';
import {
  ArtistLikeAnimation,
  ArtistLikeRevelLottie,
  LiveSessionArtistLikeButton,
  LiveSessionNotificationButton,
  type ArtistLike,
} from '@/container/live/panels';
import type { LiveSessionNotice } from '@/container/live/player/LiveSessionNotice';
import { logEvent } from '@/core/analytics';
import { streamClient } from '@/core/live/streamClient';
import { useGetArtistList, useGetMe } from '@/data';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { useKeyboardVisible } from '@/design-system/hooks/useKeyboardVisible';
import { useArtistStore } from '@/stores';
import { AsFan } from './AsFan';
import type { Example } from './example';
import { SmallPhone } from './SmallPhone';

const CASWENS = 501;

/** The likes of a visit, and how far the fan has got with the newest. */
function useLikes() {
  const { meData } = useGetMe();
  const nickname = meData?.nickname ?? '';
  const [likes, setLikes] = useState<ArtistLike[]>([]);
  const [isNew, setIsNew] = useState(false);
  const [stage, setStage] = useState<'waiting' | 'burst'>();
  useEffect(
    () =>
      streamClient.chatClient.on('all', ({ type, text = '' }) => {
        if (type !== 'artist-like') return;
        const message = JSON.parse(text) as ArtistLike;
        setLikes((before) => [...before, { ...message, nickname }]);
        setIsNew(true);
        setStage('waiting');
      }),
    [nickname],
  );
  return { likes, isNew, setIsNew, stage, setStage };
}

function Show() {
  const { data: info } = useGetLiveSessionInfo(CASWENS);
  const { call, channel } = useChatWrapper({ ...info, liveSessionId: CASWENS });
  const { likes, stage, setStage, ...like } = useLikes();
  const [notice, setNotice] = useState<LiveSessionNotice>();
  const [isNoticeNew, setIsNoticeNew] = useState(false);
  const isKeyboardVisible = useKeyboardVisible();
  const common = { memberName: info.channel.name, sendLogEvent: logEvent };
  return (
    <View style={styles.fill}>
      <LivestreamPlayer
        call={call}
        liveSessionInfo={info}
        pauseOverlayAnimatedStyle={styles.hidden}
        showLiveSessionEndOverlay={() => {}}
        onNoticeChanged={setNotice}
        onPictureInPictureChanged={() => {}}
        isInPiPMode={false}
      />
      {channel && (
        <View style={styles.layer}>
          <LiveSessionChatWrapper
            channel={channel}
            isChatOn
            setIsChatOn={() => {}}
            chatContainerAnimatedStyle={{}}
            pauseOverlayPointerEvents={{}}
            handlePauseOverlay={() => {}}
            isBlockPauseOverlay={Boolean(stage)}
            sendLogEvent={logEvent}
          />
        </View>
      )}
      <View style={styles.buttons}>
        {notice && (
          <LiveSessionNotificationButton
            liveSessionNotice={notice}
            sendLogEvent={logEvent}
            isNew={isNoticeNew}
            setIsNew={setIsNoticeNew}
          />
        )}
        {likes.length > 0 && (
          <LiveSessionArtistLikeButton {...common} {...like} artistLikeList={likes} />
        )}
      </View>
      <KeyboardAvoidingContainer pointerEvents="box-none" style={styles.layer}>
        {stage === 'waiting' && (
          <ArtistLikeRevelLottie handleRevelLottiePress={() => setStage('burst')} />
        )}
        {stage === 'burst' && (
          <ArtistLikeAnimation
            {...common}
            handleLikeAnimationFinish={() => setStage(undefined)}
            isKeyboardVisible={isKeyboardVisible}
            messageId={likes.at(-1)?.id}
          />
        )}
      </KeyboardAvoidingContainer>
    </View>
  );
}

function Broadcast() {
  const { artistStringList } = useGetArtistList();
  const { currentArtistInfo, setSelectedArtistName } = useArtistStore();
  useEffect(() => {
    if (artistStringList.length > 0) setSelectedArtistName('ondrel');
  }, [artistStringList, setSelectedArtistName]);
  if (!currentArtistInfo) return null;
  return (
    <SmallPhone
      height={690}
      screens={{
        Show: () => (
          <Suspense>
            <Show />
          </Suspense>
        ),
      }}
    />
  );
}

export const examples: Example[] = [
  {
    title: 'Notices and likes over a broadcast',
    Example: () => (
      <AsFan>
        <Broadcast />
      </AsFan>
    ),
  },
];

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  hidden: { opacity: 0 },
  layer: { ...StyleSheet.absoluteFill },
  buttons: {
    position: 'absolute',
    top: 68,
    left: 16,
    right: 16,
    alignItems: 'flex-start',
    gap: 16,
    pointerEvents: 'box-none',
  },
});
