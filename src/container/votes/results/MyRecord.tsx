/*
 * Shows the fan's own side of a finished vote: a board with the amount spent and the rank, and
 * below it the list of votes cast. The polls come from the vote and the figures from the fan's
 * status, which is also passed on whole to the list.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { DarkBoardContainer, DarkSubtitleContainer } from '@/design-system/components';
import type { SolvaneInfo, SolvaneStatus } from '@/domain/votes';
import { getOrdinal } from '@/utils/numberFormat';
import { SolvaneResultMyContributeList } from './SolvaneResultMyContributeList';

interface MyRecordProps {
  solvaneInfo: SolvaneInfo;
  myVoteStatus: SolvaneStatus;
}

/** What the fan has given to a vote. */
export function MyRecord({ solvaneInfo: { polls, pollType }, myVoteStatus }: MyRecordProps) {
  const { t } = useTranslation();
  // A total of 0 is shown as '-'. So is a missing rank or a rank of 0, since the check is for
  // truthiness.
  const { rank, totalVunoUsed } = myVoteStatus;
  return (
    <>
      <DarkSubtitleContainer text={t('SOLVANE_MY_CONTRIBUTE')} />
      <DarkBoardContainer
        titleValuePairList={[
          {
            title: t('SOLVANE_MY_CONTRIBUTE_USED_VUNO'),
            value: totalVunoUsed === 0 ? '-' : String(totalVunoUsed),
          },
          {
            title: t('SOLVANE_MY_CONTRIBUTE_RANK'),
            value: rank ? `${rank}${getOrdinal(rank)}` : '-',
          },
        ]}
      />
      <View>
        <DarkSubtitleContainer text={t('SOLVANE_MY_CONTRIBUTE_MY_LIST')} />
        <SolvaneResultMyContributeList
          solvanePolls={polls}
          pollType={pollType}
          myVoteStatus={myVoteStatus}
        />
      </View>
    </>
  );
}
