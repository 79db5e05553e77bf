import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useCountAsAudible } from '@/design-system/hooks/useAudibleVideos';

function setMuted(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}

/** Plays without an end for as long as it is on the page. */
export default function PostVideo({ url, isMuted }: { url: string; isMuted: boolean }) {
  const player = useVideoPlayer(url, (created) => {
    created.loop = true;
  });
  useEffect(() => setMuted(player, isMuted), [player, isMuted]);
  useEffect(() => player.play(), [player]);
  useCountAsAudible(!isMuted);

  return (
    <VideoView
      // For browsers the library's types ask for a class that it keeps to itself.
      player={player as never}
      nativeControls={false}
      contentFit="contain"
      // The other kind of surface lags behind a page that moves.
      surfaceType="textureView"
      playsInline
      style={styles.video}
    />
  );
}

const styles = StyleSheet.create({
  // Browsers give a video that only has four edges its own size.
  video: { position: 'absolute', width: '100%', height: '100%' },
});
