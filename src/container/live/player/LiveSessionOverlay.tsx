/*
 * Lays the title, the channel and the time since the start over the show, on a dimmed area no
 * wider than the window. The player mounts it for good and changes only the opacity around it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BroadcastInfo } from '@/design-system/components/broadcastInfo';
import { size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { LiveSessionInfo } from '@/domain/liveSessions';
import { convertISO8601ToLiveSessionFormattedString } from '@/utils/time';
import { useNow } from '@/utils/useNow';

/**
 * The time text is worked out from `now`, so this sets how far it can lag behind: ten seconds.
 */
const REDRAW_MS = 10_000;

/** Dims the show and says what it is. */
export function LiveSessionOverlay({ liveSessionInfo }: { liveSessionInfo: LiveSessionInfo }) {
  const { title, channel, startedAt } = liveSessionInfo;
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const now = useNow(REDRAW_MS);
  // The padding clears the row of ViewerLivestreamTopView, which is 52 high and starts at the same
  // inset. With an inset of 47 the row ends at 99 and the text starts at 115.
  const area = { width: Math.min(width, size.TAVIO_MAX_WIDTH), paddingTop: top + 68 };
  return (
    <View style={[styles.area, area]}>
      <BroadcastInfo
        title={title}
        channel={channel}
        createdAt={convertISO8601ToLiveSessionFormattedString(startedAt, 'start', now)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'center', backgroundColor: tavioColors.Dim70Black },
});
