import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

const TEN_MINUTES = 600;
const HOUR = 3600;

/** Wide enough for every second that is written with as many digits, so that it doesn't tremble. */
function widthFor(seconds: number) {
  if (seconds < TEN_MINUTES) return 37;
  return seconds < HOUR ? 45 : 62;
}

/** The second of the video that a new comment is about. */
export const LiveVideoTimeMarker = ({
  seconds = 0,
  children,
}: {
  seconds?: number;
  children: ReactNode;
}) => (
  <View style={[styles.tag, { width: widthFor(seconds) }]}>
    <Text allowFontScaling={false} style={tavioTypography.CaptionM12}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    paddingHorizontal: 2,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: tavioColors.Mono800,
    backgroundColor: tavioColors.Mono900,
  },
});
