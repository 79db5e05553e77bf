import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { LiveSessionInfo } from '@/domain/liveSessions';
import { CallVideo, type CallPicture, type FrameSize } from '@/platform/callVideo';
import type { VideoCall } from '@/platform/video';
import type { LiveSessionNotice } from './LiveSessionNotice';
import { ParticipantVideoFallback } from './ParticipantVideoFallback';
import { useBlockBgAudioWhenInactive } from './useBlockBgAudioWhenInactive';
import { useCallState } from './useCallState';
import { useIsMember } from './useIsMember';
import { useKeepPlaying } from './useKeepPlaying';
import { VideoThumbnailPlaceholder } from './VideoThumbnailPlaceholder';

/** The first picture comes sooner than that; whoever waits for longer is told whom they wait for. */
const LONG_WAIT_MS = 3000;

export interface LivestreamLayoutProps {
  ref?: Ref<CallPicture>;
  call: VideoCall | undefined;
  liveSessionInfo: Pick<LiveSessionInfo, 'thumbnailImage'>;
  /** The show goes on without its sound. */
  isSilent?: boolean;
  onNoticeChanged(notice: LiveSessionNotice): void;
  /** The phone shows nothing but the picture, in a small window, or has stopped to. */
  onPictureInPictureChanged?(isOn: boolean): void;
}

/** A notice stays when the member takes it away. */
function useNotices(
  call: VideoCall | undefined,
  onNoticeChanged: LivestreamLayoutProps['onNoticeChanged'],
) {
  const notice = useCallState(call, ({ custom }) => custom.liveSessionNotice);
  const tell = useEffectEvent(onNoticeChanged);
  useEffect(() => {
    if (notice) tell(notice as LiveSessionNotice);
  }, [notice]);
}

function useIsLongWait(isWaiting: boolean): boolean {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsLong(true), LONG_WAIT_MS);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [isWaiting]);
  return isLong;
}

/** The broadcast itself, as its member sends it: upright, lying, or their screen. */
export function LivestreamLayout({
  ref,
  call,
  liveSessionInfo,
  isSilent,
  onNoticeChanged,
  onPictureInPictureChanged,
}: LivestreamLayoutProps) {
  const isMember = useIsMember();
  const isInFront = useIsInFront();
  useBlockBgAudioWhenInactive(call, isMember);
  useKeepPlaying(isMember && call !== undefined);
  useNotices(call, onNoticeChanged);

  const stream = useCallState(call, (state) => state.stream);
  const isLive = useCallState(call, (state) => state.isLive);
  const speaker = useCallState(call, ({ participants }) => participants[0]);
  // Viewers are "user_" and their number.
  const isOnAir = isLive && Boolean(speaker?.userId.includes('bc'));

  const picture = useRef<CallPicture>(null);
  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      if (!picture.current) throw new Error('Nothing is being broadcast');
      return picture.current.takePicture();
    },
  }));

  // Of one stream: another one has to bring its own first picture.
  const [frame, setFrame] = useState<FrameSize & { stream: string }>();
  const hasFrame = frame !== undefined && frame.stream === stream;
  const isLying = hasFrame && frame.width > frame.height;
  const isWhole = isLying || Boolean(speaker?.tracks.includes('screen'));
  const { width } = useWindowDimensions();
  const visible = { width: Math.min(width, size.TAVIO_MAX_WIDTH) };

  const sendsPicture = Boolean(speaker?.tracks.length);
  const isLongWait = useIsLongWait(isOnAir && !hasFrame);

  return (
    <View style={styles.box}>
      {isOnAir && stream && (
        // The box is wider than a phone. What has to be seen whole would lose its sides.
        <View style={isWhole ? [styles.whole, visible] : StyleSheet.absoluteFill}>
          <CallVideo
            key={stream}
            ref={picture}
            stream={stream}
            fit={isWhole ? 'contain' : 'cover'}
            isSilent={isSilent}
            playsInBackground={isMember}
            floats={isMember && isInFront}
            onFrameSize={(frameSize) => setFrame({ ...frameSize, stream })}
            onPictureInPicture={onPictureInPictureChanged}
          />
        </View>
      )}
      {isOnAir && speaker && (!sendsPicture || isLongWait) ? (
        <ParticipantVideoFallback participant={speaker} />
      ) : (
        !(isOnAir && hasFrame) && (
          <VideoThumbnailPlaceholder thumbnailImage={liveSessionInfo.thumbnailImage} />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: '100%',
    aspectRatio: 9 / 16,
    alignItems: 'center',
    backgroundColor: tavioColors.Mono900,
  },
  whole: { height: '100%' },
});
