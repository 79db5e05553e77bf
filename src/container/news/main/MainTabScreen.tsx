import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ComingSoonMessage } from '@/navigation/main/ComingSoonMessage';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { AttendanceBanner } from './AttendanceBanner';
import { useCheckInOffer } from './useCheckInOffer';

/** The first page of Home. Its news are on their way; the daily check-in is there already. */
export default function MainTabScreen(props: BottomTabScreenProps<HomeTabParamList, 'Main'>) {
  const { t } = useTranslation();
  const { isAttendanceTarget, nowStageIndex = 0 } = useCheckInOffer(props);
  const text = t('ATTENDANCE_DIALOG_DAY', { n: nowStageIndex + 1 });

  return (
    <View style={styles.page}>
      {isAttendanceTarget && (
        <AttendanceBanner item={{ metadata: { eventType: 'attendance-check', text } }} />
      )}
      <View style={styles.news}>
        <ComingSoonMessage />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  news: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
