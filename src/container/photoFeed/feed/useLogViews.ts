import { useEffect, useEffectEvent, useRef } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { getFeedType, type Post } from '@/domain/photoFeed';
import { logPropertiesOf } from './feedLog';

/** A post that goes by faster has not been looked at. */
const LOOK_MS = 100;

/** Tells of the feed, and then of each post that a fan looks at: to be called with the one in view. */
export function useLogViews(feedFrom: string) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const onOpen = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_FEED, {
      from: feedFrom,
      feed_type: getFeedType(feedFrom),
    }),
  );
  useEffect(() => {
    onOpen();
    return () => clearTimeout(timer.current);
  }, []);

  return (post: Post) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(
      () => logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_POST, logPropertiesOf(post, feedFrom)),
      LOOK_MS,
    );
  };
}
