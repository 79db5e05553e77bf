import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { Suspense, useState, type ComponentType } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import {
  LivestreamPlayer,
  ScreenshotOverlay,
  useChatWrapper,
  useGetLiveSessionInfo,
} from '@/container/live';
import { saveLiveScreenshot } from '@/data/live/screenshots';
import { useSpareLiveScreenshots } from '@/data/live/useLiveVosselScreenshotStorage';
import { SolidButton } from '@/design-system/components/buttons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { mainRoutes } from '@/navigation/main/mainRoutes';
import type { MainStackParamList } from '@/navigation/main/params';
import { AsFan } from './AsFan';
import type { Example } from './example';
import { OfArtist } from './OfArtist';
import { SmallPhone } from './SmallPhone';
import { useTakePicture } from './useTakePicture';

/** What stands above the phone on the page. */
const ABOVE = 164;

const caswen = { liveSessionId: 501, artistId: 'ondrel', memberName: 'Caswen', memberId: 21 };

/** In place of the app's viewer, which has no button that takes a picture. */
function Viewer() {
  const { navigate } = useNavigation<NavigationProp<MainStackParamList>>();
  const { liveSessionId, artistId } = caswen;
  const { data: liveSessionInfo } = useGetLiveSessionInfo(liveSessionId);
  const { call } = useChatWrapper({ liveSessionId, videoCallId: liveSessionInfo.videoCallId });
  const [taken, setTaken] = useState(0);
  useSpareLiveScreenshots(liveSessionId);
  const { player, flash, takePicture } = useTakePicture((picture) => {
    void saveLiveScreenshot(artistId, liveSessionId, picture).then(() =>
      setTaken((count) => count + 1),
    );
  });

  return (
    <View style={styles.screen}>
      <LivestreamPlayer
        call={call}
        liveSessionInfo={liveSessionInfo}
        pauseOverlayAnimatedStyle={{ opacity: 0 }}
        showLiveSessionEndOverlay={() => {}}
        onNoticeChanged={() => {}}
        onPictureInPictureChanged={() => {}}
        isInPiPMode={false}
        livestreamPlayerRef={player}
      />
      <View style={styles.controls}>
        <Text role="status" style={styles.text}>
          Pictures: {taken}
        </Text>
        <SolidButton text="Take a picture" size="H44" onPress={takePicture} />
        <SolidButton
          text="Make a Moment"
          size="H44"
          color="Secondary"
          onPress={() =>
            navigate('LiveVosselGalleryScreen', { artistInfo: caswen, from: 'gallery' })
          }
        />
      </View>
      <ScreenshotOverlay ref={flash} />
    </View>
  );
}

const LiveSessionScreen = () => (
  <Suspense>
    <Viewer />
  </Suspense>
);

const routes = [
  'LiveVosselGalleryScreen',
  'LiveVosselCropScreen',
  'LiveVosselDecoScreen',
  'LiveVosselResultScreen',
  'MimoraFeedScreen',
] as const;
const screens = {
  LiveSessionScreen,
  ...Object.fromEntries(routes.map((name) => [name, mainRoutes[name].screen as ComponentType])),
};

function Moments() {
  const { height } = useWindowDimensions();
  return <SmallPhone height={Math.max(600, height - ABOVE)} screens={screens} />;
}

export const examples: Example[] = [
  {
    title: 'From a broadcast to a card',
    Example: () => (
      <AsFan>
        <OfArtist id={caswen.artistId}>
          <Moments />
        </OfArtist>
      </AsFan>
    ),
  },
];

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  controls: { position: 'absolute', bottom: 16, left: 16, right: 16, gap: 8 },
  text: { ...tavioTypography.BodyM14, color: tavioColors.Mono0 },
});
