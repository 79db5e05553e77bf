import { useTranslation } from 'react-i18next';
import { dayAndTimeText } from '@/core/i18n';
import { useGetLastRank } from '../data/useGetLastRank';
import type { ShownRanking } from './useRelativeRank';

/** Up to when a ranking counts. Both texts are empty where that isn't known. */
export function useRankBaseTime({ rankKind, memberId }: ShownRanking) {
  const { t } = useTranslation();
  const { lastRank } = useGetLastRank({ memberId });
  const rankBaseTime = lastRank.find(({ kind }) => kind === rankKind)?.rangeTo ?? '';
  const date = dayAndTimeText(rankBaseTime);
  return {
    rankBaseTime,
    formattedRankBaseTime: date && t('ACTIVITY_RANKING_BASE_TIME_STANDARD', { date }),
  };
}
