/*
 * Loads the replay named by the route and chooses what stands on the screen. A clip for connected
 * fans whose channel isn't connected gets the blocking page, and any other gets the player with
 * its sheet and comment input. The choice is made on each render, so the player takes over as soon
 * as the clip's data says connected.
 */
import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useResetTrackPlayer } from '@/core/playback';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LiveClipAccessType } from '@/domain/liveClips';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import type { Id } from '@/navigation/main/params/common';
import { CommentInput } from '../comments';
import { useGetLiveClip } from '../data/useGetLiveClip';
import { LiveVideoBottomSheet } from '../sheet';
import { LiveVideoBlockOverlay } from './LiveVideoBlockOverlay';
import { ReplayPlayer } from './ReplayPlayer';

function Replay({ videoId }: { videoId: Id }) {
  const { liveClip } = useGetLiveClip({ id: Number(videoId) });
  const { accessType, channel } = liveClip;

  // Adds the member and the video, so that the player's parts needn't know them.
  const sendLogEvent: typeof logEvent = (name, properties) =>
    logEvent(name, { member: channel.name, video_id: videoId, ...properties });

  useResetTrackPlayer();
  const onView = useEffectEvent(() =>
    sendLogEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE, { type: 'video' }),
  );
  // One view for each mount. A link to another replay changes the key below, mounts anew and is
  // counted too.
  useEffect(() => onView(), []);

  return accessType === LiveClipAccessType.CONNECTED && !channel.isConnected ? (
    <LiveVideoBlockOverlay liveClip={liveClip} />
  ) : (
    <ReplayPlayer
      liveClip={liveClip}
      sendLogEvent={sendLogEvent}
      Sheet={LiveVideoBottomSheet}
      CommentInput={CommentInput}
    />
  );
}

/** One replay. A link may put another one in its place. */
function LiveVideo({ route }: MainScreenProps<'LiveVideoScreen'>) {
  // As a number, the ids '12' and 12 give the same key and don't restart the replay.
  const { videoId } = route.params;
  return <Replay key={Number(videoId)} videoId={videoId} />;
}

export default withSuspenseFallback(LiveVideo);
