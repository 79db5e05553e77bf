/*
 * Builds one member's room around a scrolling feed, whose header holds the profile and, if there
 * is one, the live session. A single shared value carries the scroll position: the feed receives
 * it as its scroll offset, and the colour band and the fading header receive the same one. The
 * channel read here supplies the colour, the name and the membership that the parts below need, so
 * nothing is drawn without it.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logAppsFlyerEvent, logEvent } from '@/core/analytics';
import { useCurrentArtistId, useReadTogether } from '@/data';
import { useGetChannelDetail } from '@/data/channels';
import { useGetLiveSessions } from '@/data/liveSessions';
import { memberRoomQueries } from '@/data/rooms';
import { FadeHeader } from '@/design-system/components/fadeHeader';
import { SCREEN_STYLE, size } from '@/design-system/theme';
import { RoomFeedList } from '../../tab/RoomFeedList';
import { ColourBand } from './ColourBand';
import { MemberOnAir } from './MemberOnAir';
import { RoomArtistHeader } from './RoomArtistHeader';

/** The header and the filter, to which an empty feed leaves their place. */
const HEIGHT_ABOVE_EMPTY = 236;
/**
 * Kept outside the component so that each render passes the same object.
 */
const inView = { itemVisiblePercentThreshold: 80 };

export function MemberRoom({ channelId }: { channelId: number }) {
  // The safe area view covers just the bottom edge, so the room adds the top inset to the bar
  // height itself.
  const { top } = useSafeAreaInsets();
  const offset = useSharedValue(0);
  useReadTogether(...memberRoomQueries(useCurrentArtistId(), channelId));
  const { data: channel } = useGetChannelDetail({ channelId });
  // Takes the first session alone. An empty list leaves it undefined, and the header then has no
  // live part.
  const {
    data: [session],
  } = useGetLiveSessions({ channelId });
  // A throw may stand between hooks, because it ends the render. An early return here would change
  // how many hooks run.
  if (!channel) throw new Error(`The artist has no channel ${channelId}`);
  const { name: member, isConnected } = channel;

  // Reads the current name and membership without making them dependencies, so joining while the
  // room is open does not log a second view.
  const logView = useEffectEvent(() => {
    const properties = { member, is_subscribed: isConnected };
    logEvent(ANALYTICS_EVENT_KEY.VIEW_ROOM_MEMBER_MAIN, properties);
    logAppsFlyerEvent('af_content_view_room_member_main', properties);
  });
  useEffect(() => logView(), []);

  return (
    <SafeAreaView edges={['bottom']} style={SCREEN_STYLE.container}>
      <ColourBand colour={channel.primaryColorHex} offset={offset} />
      <View style={[styles.room, { paddingTop: top + size.TAVIO_TOP_APP_BAR_HEIGHT }]}>
        <RoomFeedList
          header={
            <>
              <RoomArtistHeader channel={channel} />
              {session && <MemberOnAir session={session} />}
            </>
          }
          scrollOffset={offset}
          channelInfo={channel}
          artistMemberId={channelId}
          heightAboveEmpty={HEIGHT_ABOVE_EMPTY}
          inView={inView}
          authorLeadsToTop
          logParams={{ filter: { from: 'room', member }, post: { from: 'room' } }}
        />
      </View>
      <FadeHeader offset={offset} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
