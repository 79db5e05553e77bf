import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { FullScreenLottie, FullScreenVideo } from '@/design-system/components/fullScreen';
import {
  GeneralZoomableCarousel,
  type ZoomableMediaItem,
} from '@/design-system/components/mediaCarousel';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const VIDEO = '/assets/clip-vellora.mp4';

const MEDIA: ZoomableMediaItem[] = [
  { type: 'image', url: '/assets/member-vellora-mireth.webp', aspectRatio: 1 },
  { type: 'video', url: VIDEO, aspectRatio: 1.6 },
  { type: 'image', url: '/assets/image-switch-vellora.webp', aspectRatio: 0.625 },
];

function Media({
  mediaList,
  initialPage,
}: {
  mediaList: ZoomableMediaItem[];
  initialPage: number;
}) {
  const [pages, setPages] = useState<number[]>([]);
  return (
    <View style={styles.frame}>
      <GeneralZoomableCarousel
        mediaList={mediaList}
        initialPage={initialPage}
        onIndexChanged={(index) => setPages((seen) => [...seen, index + 1])}
      />
      <Text style={styles.note}>{`Pages in view: ${pages.join(', ')}`}</Text>
    </View>
  );
}

function OnceVideo({ source }: { source: string }) {
  const [isPaused, setIsPaused] = useState(true);
  const [report, setReport] = useState('');
  const [seconds, setSeconds] = useState(0);
  const add = (text: string) => setReport((before) => `${before} ${text}`);
  return (
    <View style={styles.stage}>
      <FullScreenVideo
        sourceUri={source}
        paused={isPaused}
        onVideoLoad={({ duration }) => add(`loaded ${duration} s`)}
        onProgress={({ currentTime }) => setSeconds(Math.floor(currentTime))}
        onEnd={() => add('ended')}
        onError={() => add('failed')}
      />
      <View style={styles.row}>
        <SolidButton
          text={isPaused ? 'Start' : 'Pause'}
          color="Secondary"
          size="H32"
          onPress={() => setIsPaused(!isPaused)}
        />
      </View>
      <Text style={styles.note}>{`${seconds} s,${report}`}</Text>
    </View>
  );
}

function Like() {
  const [likes, setLikes] = useState(0);
  const [isShown, setIsShown] = useState(false);
  const like = () => {
    setLikes(likes + 1);
    setIsShown(true);
  };
  return (
    <View style={styles.stage}>
      <View style={styles.row}>
        <SolidButton text={`Likes: ${likes}`} color="Secondary" onPress={like} />
      </View>
      {isShown && (
        <FullScreenLottie source={assets.ANIM_HEART} onAnimationFinish={() => setIsShown(false)} />
      )}
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Pictures and a video', Example: () => <Media mediaList={MEDIA} initialPage={0} /> },
  {
    title: 'Opened past its end',
    Example: () => <Media mediaList={MEDIA.slice(0, 2)} initialPage={7} />,
  },
  { title: 'Video played once', Example: () => <OnceVideo source={VIDEO} /> },
  { title: 'Video that is missing', Example: () => <OnceVideo source="/assets/none.mp4" /> },
  { title: 'Animation played once', Example: Like },
];

const styles = StyleSheet.create({
  frame: { height: 520, borderWidth: 1, borderColor: tavioColors.Mono700 },
  stage: { height: 160, justifyContent: 'center', overflow: 'hidden' },
  row: { flexDirection: 'row' },
  note: { ...tavioTypography.BodyM14, padding: 8, textAlign: 'center' },
});
