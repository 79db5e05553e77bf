/*
 * Joins the choice of explanation to its display: getRankingCountInfoBottomSheet picks text keys
 * by kind, counting method and artist category, and RankingGuide shows their translations.
 */
import { useTranslation } from 'react-i18next';
import type { ActivityRankKind } from '@/domain/rankings';
import { useArtistStore } from '@/stores';
import { useGetIsNewRank } from '../data/useGetIsNewRank';
import { getRankingCountInfoBottomSheet } from './getRankingCountInfoBottomSheet';
import { RankingGuide } from './RankingGuide';
import { RANKING_TEXTS } from './rankingTexts';
import type { LogRanking } from './useRankingViewModel';

/** Explains what counts for a ranking. */
export function CountingGuide({ rankKind, log }: { rankKind: ActivityRankKind; log: LogRanking }) {
  const { t } = useTranslation();
  const { isNewRank } = useGetIsNewRank();
  // Undefined while no artist is set, which leaves out the line about units.
  const artistCategory = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.category);
  const guide = getRankingCountInfoBottomSheet({ rankKind, isNewRank, artistCategory });
  // The keys belong to the RANKING_TEXTS namespace, so a plain t(key) would look in the default
  // one.
  const text = (key: string) => t(key, { ns: RANKING_TEXTS });
  return (
    <RankingGuide
      title={text(guide.title)}
      items={guide.content.map(text)}
      event="CLICK_ACTIVITY_RANKING_TOOLTIP_STANDARD"
      log={log}
    />
  );
}
