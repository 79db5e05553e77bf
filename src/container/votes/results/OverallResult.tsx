/*
 * Lays out the outcome of a vote from top to bottom: the total spent, the decision and the
 * leaderboard. All of it is read from one solvaneInfo, and nothing is fetched here. The decision
 * panel appears only when there is something to show in it, and the poll type picks the component
 * that draws the polls. Presses on a contributor are passed up through onPressUser.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import {
  DarkBoardContainer,
  DarkGradientResultImageContainer,
  DarkSubtitleContainer,
} from '@/design-system/components';
import { StarGuideIcon } from '@/design-system/icons';
import { colors } from '@/design-system/tokens';
import { PollType, type SolvaneInfo } from '@/domain/votes';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { SolvaneResultCombinationOverallVote } from './SolvaneResultCombinationOverallVote';
import { SolvaneResultLeaderboard } from './SolvaneResultLeaderboard';
import { SolvaneResultSingleOverallVote } from './SolvaneResultSingleOverallVote';

interface OverallResultProps {
  solvaneInfo: SolvaneInfo;
  onPressUser: (userId: number) => void;
}

/** What all fans together have decided. */
export function OverallResult({ solvaneInfo, onPressUser }: OverallResultProps) {
  const { t } = useTranslation();
  const { totalVunoUsed, resultImageUrl, resultTitle, pollType, polls, leaderboard } = solvaneInfo;
  // Both components take the same solvaneResultPolls prop, so one JSX element below serves either.
  // Any type but SINGLE gets the combination view.
  const PollResults =
    pollType === PollType.SINGLE
      ? SolvaneResultSingleOverallVote
      : SolvaneResultCombinationOverallVote;
  // A vote that was called off has decided nothing.
  const isDecided =
    Boolean(resultImageUrl) || polls.some(({ result }) => result.voteResults.length > 0);

  // The leaderboard stands outside the panel, so a vote without a decision still lists its
  // contributors. Inside, a picture or a title alone is enough for the image container.
  return (
    <>
      <DarkBoardContainer
        titleValuePairList={[
          {
            title: t('SOLVANE_RESULT_ALL_VUNO'),
            value: formatNumbersOnlyWithComma(totalVunoUsed),
          },
        ]}
      />
      {isDecided && (
        <View style={styles.panel}>
          <DarkSubtitleContainer
            text={t('SOLVANE_RESULT_OUR_FINAL_SELECT')}
            icon={<StarGuideIcon width={24} color={colors.violet300} />}
          />
          {(resultImageUrl || resultTitle) && (
            <DarkGradientResultImageContainer imageUrl={resultImageUrl} titleText={resultTitle} />
          )}
          <PollResults solvaneResultPolls={polls} />
        </View>
      )}
      <SolvaneResultLeaderboard leaderboard={leaderboard} onPressUser={onPressUser} />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 20, paddingVertical: 24, backgroundColor: colors.mono800 },
});
