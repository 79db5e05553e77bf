import { StyleSheet } from 'react-native';
import { useDialogStore } from '@/design-system/overlays/dialog/useDialogStore';
import { ArtistStore } from '@/stores';
import { getCachedAttendance, useGetAttendance } from '../useGetAttendance';
import { AttendanceDialogContent } from './AttendanceDialogContent';

/** Shows the daily check-in above every page, as it was last read. False when it hasn't been. */
export function showAttendanceDialog(): boolean {
  const artistId = ArtistStore.getState().currentArtistInfo?.id;
  const attendance = artistId && getCachedAttendance(artistId);
  if (!attendance || attendance.artist.id !== artistId) return false;
  useDialogStore.getState().showDialog({
    buttonVariant: 'none',
    containerStyle: styles.container,
    contentWrapperStyle: styles.card,
    children: <AttendanceDialogContent attendanceList={attendance} />,
  });
  return true;
}

/** For the page that offers the daily check-in: reads it. */
export function useAttendanceDialog() {
  const { attendanceList, isAttendanceLoading, refetchAttendance } = useGetAttendance();
  return {
    showAttendanceDialog,
    isAttendanceLoading,
    isAttendanceTarget: attendanceList !== undefined && attendanceList.nowStageIndex !== -1,
    nowStageIndex: attendanceList?.nowStageIndex,
    refetchAttendance,
  };
}

const styles = StyleSheet.create({
  container: { paddingHorizontal: 16, paddingVertical: 32 },
  card: { flexShrink: 1, padding: 0 },
});
