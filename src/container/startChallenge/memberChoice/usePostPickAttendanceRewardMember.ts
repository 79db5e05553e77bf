import { useMutation } from '@tanstack/react-query';
import { getAttendance } from '@/domain/attendance';

interface Pick {
  challengeId: string;
  artistMemberId: number;
}

/** Chooses whose special card the challenge gives. The server then makes its missions. */
export function usePostPickAttendanceRewardMember() {
  const { mutateAsync: postPickAttendanceRewardMember } = useMutation({
    mutationFn: async ({ challengeId, artistMemberId }: Pick) =>
      (
        await getAttendance().attendanceControllerCreateAttendanceRewardMember(challengeId, {
          artistMemberId,
        })
      ).data,
  });
  return { postPickAttendanceRewardMember };
}
