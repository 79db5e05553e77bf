import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { showAttendanceDialog } from '@/container/attendance';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { AttendanceItem } from '@/domain/newsSections';

/** Leads to the daily check-in. */
export function AttendanceBanner({ item: { metadata } }: { item: AttendanceItem }) {
  const { t } = useTranslation();
  const artist = useCurrentArtistId();

  const open = () => {
    const bar_banner_id = `${metadata.eventType}-${artist}`;
    logEvent(ANALYTICS_EVENT_KEY.CLICK_BAR_BANNER, { artist, bar_banner_id });
    showAttendanceDialog();
  };

  return (
    <Pressable role="button" onPress={open} style={styles.banner}>
      <Image source={assets.IMAGE_ATTENDANCE_CALENDAR} alt="" style={styles.calendar} />
      <View style={styles.texts}>
        <Text style={styles.description}>{t('ATTENDANCE_DESC')}</Text>
        <Text numberOfLines={1} style={tavioTypography.SubtitleSB16}>
          {t('ATTENDANCE_TITLE')}
        </Text>
      </View>
      <View style={styles.pill}>
        <Text style={styles.pillText}>{metadata.text}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Violet900,
  },
  calendar: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  description: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: tavioColors.Violet100,
  },
  pillText: { ...tavioTypography.CaptionSB12, color: tavioColors.Violet800 },
});
