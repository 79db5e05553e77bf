import { useMutation } from '@tanstack/react-query';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { retryNetworkErrorFunction } from '@/data';
import { refreshCardSummaries } from '@/data/cards';
import { getAttendance } from '@/domain/attendance';

const REPEATS = 3;

interface MissionStage {
  /** Of the challenge. */
  id: string | number;
  stageName: string;
}

/**
 * Reports a mission as done. What the fan did for it may be public, such as a comment, so a report that got
 * lost is repeated here and never by doing the mission again.
 */
export function usePostAttendanceMissionComplete() {
  const { mutateAsync: postAttendanceMissionComplete } = useMutation({
    mutationFn: async ({ id, stageName }: MissionStage) =>
      (await getAttendance().attendanceControllerCompleteAttendanceStage(id, { stageName })).data,
    retry: retryNetworkErrorFunction(
      ({ code }, repeats) =>
        code === TavioErrorDetailDtoCode.CONCURRENT_REQUEST_LOCKED && repeats < REPEATS,
    ),
    // Each mission gives a card, also when the answer got lost.
    onSettled: () => refreshCardSummaries(),
  });
  return { postAttendanceMissionComplete };
}
