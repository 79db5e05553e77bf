import { StyleSheet, Text, View, type ColorValue } from 'react-native';
import type { IconComponent } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { convertISO8601ToLiveSessionFormattedString } from '@/utils/time';
import { useNow } from '@/utils/useNow';

const REDRAW_MS = 10_000;

interface LiveSessionModalTitleProps {
  Icon: IconComponent;
  title: string;
  iconColor?: ColorValue;
  /** ISO 8601 */
  createdAt?: string;
}

export function LiveSessionModalTitle({
  Icon,
  title,
  iconColor = tavioColors.Mono0,
  createdAt,
}: LiveSessionModalTitleProps) {
  const now = useNow(REDRAW_MS);
  return (
    <View style={styles.row}>
      <Icon width={16} height={16} color={iconColor} />
      <Text style={styles.title}>{title}</Text>
      {createdAt && (
        <Text style={styles.time}>
          {convertISO8601ToLiveSessionFormattedString(createdAt, 'plain', now)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...tavioTypography.CaptionSB12, flex: 1, color: tavioColors.Mono0 },
  time: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
