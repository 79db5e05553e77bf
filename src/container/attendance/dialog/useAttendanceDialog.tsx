import { StyleSheet } from 'react-native';
import { useDialogStore } from '@/design-system/overlays/dialog/useDialogStore';
import { ArtistStore } from '@/stores';
import { getCachedAttendance, useGetAttendance } from '../useGetAttendance';
import { AttendanceDialogContent } from './AttendanceDialogContent';

/** For whatever leads to the daily check-in, which is a dialog above every page. */
export function useAttendanceDialog() {
  const { attendanceList, isAttendanceLoading, refetchAttendance } = useGetAttendance();

  const showAttendanceDialog = () => {
    const artistId = ArtistStore.getState().currentArtistInfo?.id;
    // What the caller was drawn with may be older than what has just been read.
    const attendance = artistId && getCachedAttendance(artistId);
    if (!attendance || attendance.artist.id !== artistId) return;
    useDialogStore.getState().showDialog({
      buttonVariant: 'none',
      containerStyle: styles.container,
      contentWrapperStyle: styles.card,
      children: <AttendanceDialogContent attendanceList={attendance} />,
    });
  };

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
