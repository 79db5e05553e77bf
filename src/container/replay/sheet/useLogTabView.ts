import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { LiveClip } from '@/domain/liveClips';

/** Tells that a tab of the sheet has been opened. */
export function useLogTabView({ id, channel }: LiveClip, kind: 'comment' | 'chat') {
  const onView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_VIDEO_REPLAY_CHATTING, {
      member: channel.name,
      video_id: id,
      kind,
    }),
  );
  useEffect(() => onView(), []);
}
