import { useMutation } from '@tanstack/react-query';
import { outcomeOf } from '@/container/missionCompletion';
import { getAttendance } from '@/domain/attendance';

/** Ends the Start challenge and gives its special card. When it fails, the page shows its failure view. */
export function usePostAttendanceChallengeComplete() {
  const { mutateAsync: postAttendanceChallengeComplete } = useMutation({
    mutationFn: async ({ id }: { id: string }) =>
      (await getAttendance().attendanceControllerChallengeCompleteAttendance(id)).data,
    throwOnError: (failure) => outcomeOf(failure) === 'failed',
  });
  return { postAttendanceChallengeComplete };
}
