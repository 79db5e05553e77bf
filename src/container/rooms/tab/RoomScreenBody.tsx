/*
 * Gathers what the Room tab needs for the current artist and hands it to the feed list. The
 * broadcasts go into the header, the channels to the rows, and the subscription into the analytics
 * and the notification prompt. The screenshot clean-up is also started from here, so it runs only
 * once this body is mounted.
 */
import { useEffect } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId, useReadTogether } from '@/data';
import { useGetChannelList } from '@/data/channels';
import { useGetLiveSessions } from '@/data/liveSessions';
import { useGetSubscription } from '@/data/memberships';
import { roomTabQueries } from '@/data/rooms';
import { ChannelListType } from '@/domain/channels';
import { isMember } from '@/domain/memberships';
import type { RoomVideoItem } from '@/domain/rooms';
import { useBackgroundPlaybackPrompt } from './prompt/useBackgroundPlaybackPrompt';
import { RoomFeedList } from './RoomFeedList';
import { RoomListHeader } from './RoomListHeader';
import { useScreenshotCleanUp } from './useScreenshotCleanUp';

/** The filter row, and what stands above it while nobody is on air. */
const HEIGHT_ABOVE_EMPTY = 48 + 156;
/**
 * Kept outside the component so that the list gets the same object on each render. A row that
 * isn't wholly visible counts as in view once it covers 60 percent of the list, which is 420
 * points of 700.
 */
const inView = { viewAreaCoveragePercentThreshold: 60 };
const logParams = {
  filter: { from: 'main' },
  post: { path: 'feed', from: 'main' },
  replay: { path: 'feed' },
};

export function RoomScreenBody() {
  const artistId = useCurrentArtistId();
  // Has to stand before the reads below. A read that suspends ends the render there, so the later
  // ones would otherwise start only after it.
  useReadTogether(...roomTabQueries(artistId));
  const { data: subscription } = useGetSubscription();
  const { data: sessions } = useGetLiveSessions();
  const { data: channels } = useGetChannelList(artistId, ChannelListType.ALL);
  useBackgroundPlaybackPrompt(subscription);
  useScreenshotCleanUp(artistId);

  // Runs after mounting and again when the subscription changes, so a fan who becomes a member on
  // this tab is logged anew with the new value.
  useEffect(() => {
    const properties = { membership_boolean: isMember(subscription) };
    logEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_MAIN, properties);
  }, [subscription]);

  const logReplay = ({ id, channel }: RoomVideoItem) =>
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_VIDEO_SECTION, {
      membership_boolean: isMember(subscription),
      member: channel.name,
      from: 'live',
      video_id: id,
    });

  return (
    <RoomFeedList
      header={<RoomListHeader sessions={sessions} />}
      channelInfo={channels}
      heightAboveEmpty={HEIGHT_ABOVE_EMPTY}
      inView={inView}
      onReplayClick={logReplay}
      logParams={logParams}
    />
  );
}
