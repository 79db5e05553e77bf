/*
 * Draws a chip for each value of RoomFeedFilterType and reports a press to the owner, which holds
 * the active filter. No choice is kept here, so a chip lights up only when the owner passes the
 * new value back.
 */
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ChipButton } from '@/design-system/components/buttons';
import { tavioColors } from '@/design-system/tokens';
import { feedFilterNames, RoomFeedFilterType } from '@/domain/rooms';

/**
 * The feed list also scrolls by this height to keep its first row clear of the filter, so the
 * row's style and that offset have to share it.
 */
export const ROOM_FEED_FILTER_HEIGHT = 48;

interface RoomFeedFilterProps {
  activeFilter: RoomFeedFilterType;
  setActiveFilter: (filter: RoomFeedFilterType) => void;
  logParams?: { from: string; member?: string };
}

/** Chooses between posts and replays. It stands still while the feed scrolls below it. */
export const RoomFeedFilter = ({
  activeFilter,
  setActiveFilter,
  logParams,
}: RoomFeedFilterProps) => (
  <View style={styles.row}>
    {Object.values(RoomFeedFilterType).map((filter) => (
      <ChipButton
        key={filter}
        color="Secondary"
        label={filter}
        activated={filter === activeFilter}
        onPress={() => {
          setActiveFilter(filter);
          const kind = feedFilterNames[filter];
          // Without logParams only the kind is logged, since spreading undefined adds nothing.
          logEvent(ANALYTICS_EVENT_KEY.CLICK_ROOM_FILTER, { kind, ...logParams });
        }}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: ROOM_FEED_FILTER_HEIGHT,
    paddingHorizontal: 16,
    backgroundColor: tavioColors.Mono900,
  },
});
