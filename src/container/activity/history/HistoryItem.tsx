/*
 * Shows one history entry: its icon and title in a row, with the body and a small line of caption
 * and time below.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { ActivityHistoryItem } from '@/domain/activity';
import { convertISO8601ToFormattedDate } from '@/utils/time';

/** One thing that somebody did, in the server's words. */
export function HistoryItem({ item }: { item: ActivityHistoryItem }) {
  const { icon, title, body, caption, timestamp } = item;
  // Only the time, since the day stands in the heading above. It is joined to the caption as
  // "caption | 09:30", and without a caption the time stands alone, with no separator.
  const time = convertISO8601ToFormattedDate(timestamp, 'HH:mm');
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <Picture source={icon} accessibilityLabel="" style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
      </View>
      <View style={styles.texts}>
        <Text style={styles.body}>{body}</Text>
        <Text style={styles.caption}>{[caption, time].filter(Boolean).join(' | ')}</Text>
      </View>
    </View>
  );
}

/**
 * The icon's width and the gap also make up the indent of the texts, 16 + 8 = 24, which puts the
 * body right below the title.
 */
const ICON = 16;
const GAP = 8;

const styles = StyleSheet.create({
  item: { paddingHorizontal: 16, paddingVertical: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  icon: { width: ICON, height: ICON },
  title: { ...tavioTypography.BodyM14, flex: 1, color: tavioColors.Mono400 },
  texts: { paddingLeft: ICON + GAP },
  body: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono50 },
  caption: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
});
