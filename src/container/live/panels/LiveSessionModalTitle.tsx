/*
 * Lays out a modal's heading in one row: an icon, the title and, where a time is given, the age of
 * what is shown.
 */
import { StyleSheet, Text, View, type ColorValue } from 'react-native';
import { Age } from '@/design-system/components/texts';
import type { IconComponent } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface LiveSessionModalTitleProps {
  Icon: IconComponent;
  title: string;
  /**
   * Colours the icon alone. The title stays Mono0.
   */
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
  return (
    <View style={styles.row}>
      <Icon width={16} height={16} color={iconColor} />
      <Text style={styles.title}>{title}</Text>
      {createdAt && <Age of="live" since={createdAt} style={styles.time} />}
    </View>
  );
}

/**
 * The title takes the free width, which pushes the age to the right edge and makes a long title
 * wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...tavioTypography.CaptionSB12, flex: 1, color: tavioColors.Mono0 },
  time: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
