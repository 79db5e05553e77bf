import { Image } from 'expo-image';
import { Suspense, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  LivestreamPlayer,
  ScreenshotOverlay,
  useChatWrapper,
  useGetLiveSessionInfo,
} from '@/container/live';
import { ChipButton, SolidButton } from '@/design-system/components/buttons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { AsFan } from './AsFan';
import type { Example } from './example';
import { OfArtist } from './OfArtist';
import { SmallPhone } from './SmallPhone';
import { useTakePicture } from './useTakePicture';

const sessions = {
  Caswen: 501,
  Tevrin: 502,
  'On its side': 513,
  'Not yet': 512,
  Over: 511,
  'Without a call': 514,
};

/** As the sandbox's people do it. */
const broadcast = (session: number, does: object) =>
  fetch('/sandbox/broadcast', { method: 'POST', body: JSON.stringify({ session, ...does }) });

/** The show, with all that the viewer's page does for it. */
function Viewer({ id }: { id: number }) {
  const { data: info } = useGetLiveSessionInfo(id);
  const { call } = useChatWrapper({
    liveSessionId: id,
    isChatConnect: info.channel.isConnected,
    videoCallId: info.videoCallId,
    chatChannelId: info.chatChannelId,
  });
  const [isPaused, setIsPaused] = useState(false);
  const [isInPiPMode, setIsInPiPMode] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);
  const [notice, setNotice] = useState('');
  const [taken, setTaken] = useState<string>();
  const { player, flash, takePicture } = useTakePicture((picture) =>
    setTaken(`data:image/png;base64,${picture}`),
  );

  return (
    <View style={styles.screen}>
      <LivestreamPlayer
        call={call}
        liveSessionInfo={info}
        pauseOverlayAnimatedStyle={{ opacity: isPaused ? 1 : 0 }}
        showLiveSessionEndOverlay={() => setHasEnded(true)}
        onNoticeChanged={({ content }) => setNotice(content)}
        onPictureInPictureChanged={setIsInPiPMode}
        isInPiPMode={isInPiPMode}
        livestreamPlayerRef={player}
      />
      {!isInPiPMode && (
        <View style={styles.controls}>
          {taken && <Image source={taken} alt="The picture" style={styles.taken} />}
          <Text role="status" style={styles.text}>
            {hasEnded ? 'The broadcast is over' : notice}
          </Text>
          <View style={styles.row}>
            <ChipButton
              label="Overlay"
              activated={isPaused}
              onPress={() => setIsPaused(!isPaused)}
            />
            {['camera', 'landscape', 'screen', 'none'].map((show) => (
              <ChipButton
                key={show}
                label={show}
                activated={false}
                onPress={() => void broadcast(id, { show })}
              />
            ))}
            <ChipButton
              label="end"
              activated={false}
              onPress={() => void broadcast(id, { end: true })}
            />
          </View>
          <SolidButton text="Take a picture" size="H44" onPress={takePicture} />
        </View>
      )}
      <ScreenshotOverlay ref={flash} />
    </View>
  );
}

function Broadcasts() {
  const [id, setId] = useState(sessions.Caswen);
  return (
    <>
      <View style={styles.row}>
        {Object.entries(sessions).map(([label, session]) => (
          <ChipButton
            key={label}
            label={label}
            activated={session === id}
            onPress={() => setId(session)}
          />
        ))}
      </View>
      <SmallPhone
        key={id}
        height={690}
        screens={{
          Viewer: () => (
            <Suspense>
              <Viewer id={id} />
            </Suspense>
          ),
        }}
      />
    </>
  );
}

export const examples: Example[] = [
  {
    title: 'A broadcast of the sandbox',
    Example: () => (
      <AsFan>
        <OfArtist id="ondrel">
          <Broadcasts />
        </OfArtist>
      </AsFan>
    ),
  },
];

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  controls: { position: 'absolute', bottom: 16, left: 16, right: 16, gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  text: { ...tavioTypography.BodyM14, color: tavioColors.Mono0 },
  taken: { width: 90, height: 160, borderRadius: 8 },
});
