/*
 * Draws the check-in banner and opens its dialog when pressed. A press first tries to show the
 * dialog with what is already there; only if that doesn't work does it read the attendance and try
 * again. A failed read ends in a toast and leaves the page as it was.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { readAttendance, showAttendanceDialog } from '@/container/attendance';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import { assets } from '@/design-system/assets';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { AttendanceItem } from '@/domain/newsSections';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** Leads to the daily check-in. */
export function AttendanceBanner({ item: { metadata } }: { item: AttendanceItem }) {
  const { t } = useTranslation();
  const artist = useCurrentArtistId();
  const { showToast } = useToastStore();
  const ifStillHere = useIfStillHere();

  // Everything after the press runs inside this one task, so the guard spans the wait for the read
  // as well.
  const [, open] = useOneAtATime(async () => {
    // An event type of attendance-check and the artist vellora give attendance-check-vellora. It
    // is logged before anything is tried, so the press counts even if the read fails.
    const bar_banner_id = `${metadata.eventType}-${artist}`;
    logEvent(ANALYTICS_EVENT_KEY.CLICK_BAR_BANNER, { artist, bar_banner_id });
    // A true result means that the dialog is up, and no read is needed.
    if (showAttendanceDialog()) return;
    // The page doesn't wait for the check-in, nor fail with it. Whoever wants it does.
    try {
      await readAttendance(artist);
      // The function is passed, not called, because whether the fan is still on the page can only
      // be judged after the wait.
      ifStillHere(showAttendanceDialog);
    } catch {
      showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
    }
  });

  return (
    <Pressable role="button" onPress={() => void open()} style={styles.banner}>
      <Image source={assets.IMAGE_ATTENDANCE_CALENDAR} alt="" style={styles.calendar} />
      <View style={styles.texts}>
        <Text style={styles.description}>{t('ATTENDANCE_DESC')}</Text>
        <Text numberOfLines={2} style={tavioTypography.SubtitleSB16}>
          {t('ATTENDANCE_TITLE')}
        </Text>
      </View>
      <View style={styles.pill}>
        <Text style={styles.pillText}>{metadata.text}</Text>
      </View>
    </Pressable>
  );
}

/**
 * The texts take the width that the calendar and the pill leave over, so a long title wraps
 * instead of pushing the pill out.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Violet900,
  },
  calendar: { width: 40, height: 40 },
  // On the narrowest phones the title just fits.
  texts: { flex: 1, gap: 2, marginLeft: 12, marginRight: 4 },
  description: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: tavioColors.Violet100,
  },
  pillText: { ...tavioTypography.CaptionSB12, color: tavioColors.Violet800 },
});
