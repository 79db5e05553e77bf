import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY, logAppsFlyerEvent, logEvent } from '@/core/analytics';
import type { LiveSessionInfo } from '@/domain/liveSessions';
import type { SendLogEvent } from '../chat';

/** Logs the visit, and gives what adds to each further event whose broadcast it is. */
export function useLiveSessionLog({ id, channel }: LiveSessionInfo): SendLogEvent {
  const sendLogEvent: SendLogEvent = (event, properties) =>
    logEvent(event, { member: channel.name, live_id: id, ...properties });

  const logView = useEffectEvent(() => {
    const view = { type: 'live', is_subscribed: channel.isConnected };
    sendLogEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE, view);
    logAppsFlyerEvent('af_content_view_live', view);
  });
  useEffect(() => logView(), [channel]);

  return sendLogEvent;
}
