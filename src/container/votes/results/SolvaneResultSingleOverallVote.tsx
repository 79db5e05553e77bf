/*
 * Draws the results of a single vote as a row of cards, one VotedResultItem for each.
 */
import { useTranslation } from 'react-i18next';
import { DarkSubtitleContainer } from '@/design-system/components';
import type { SolvaneInfo } from '@/domain/votes';
import { CardRow } from '../CardRow';
import { VOTED_RESULT_WIDTH, VotedResultItem } from './VotedResultItem';

/** Everything that could be voted for, the winner first. */
export function SolvaneResultSingleOverallVote({
  solvaneResultPolls: [poll],
}: {
  /**
   * Only the first poll is read, and any further ones are ignored. With an empty array poll is
   * undefined, and nothing is drawn.
   */
  solvaneResultPolls: SolvaneInfo['polls'];
}) {
  const { t } = useTranslation();
  if (!poll) return null;
  return (
    <>
      <DarkSubtitleContainer text={t('SOLVANE_RESULT_RANK')} />
      <CardRow
        cards={poll.result.voteResults}
        cardWidth={VOTED_RESULT_WIDTH}
        renderCard={(result) => <VotedResultItem data={result} />}
      />
    </>
  );
}
