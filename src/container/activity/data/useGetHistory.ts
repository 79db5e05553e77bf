import { useMemo } from 'react';
import type { ActivityControllerHistoryHistoryType } from '@/constants/serverEnumerations';
import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getActivity, type HistoryParams } from '@/domain/activity';
import { getActivityHistoryDateRange } from '@/utils/time';

interface HistoryRead {
  /** Left out, the signed-in user. */
  userId?: number;
  historyType: ActivityControllerHistoryHistoryType;
  searchPeriod: { year: string; month: string };
}

/** What somebody did in one month. */
export function useGetHistory({ userId, historyType, searchPeriod }: HistoryRead) {
  const { year, month } = searchPeriod;
  // Reckoned once: past midnight, another end of the day would be another question.
  const params = useMemo(
    () => ({ userId, historyType, ...getActivityHistoryDateRange({ year, month }) }),
    [userId, historyType, year, month],
  );
  const { data, refetch } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.activity.history,
    queryFnController: (request: HistoryParams, headers: Record<string, string>) =>
      getActivity().activityControllerHistory(request, headers),
    params,
  });
  return { history: data, refetchHistory: refetch };
}
