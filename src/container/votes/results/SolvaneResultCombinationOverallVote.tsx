/*
 * Lists the polls as accordions and mounts a PollRanking only under those that are open. The open
 * ones are kept here as positions in the list, not as poll ids.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { DarkSubtitleAccordion } from '@/design-system/components';
import type { SolvaneInfo } from '@/domain/votes';
import { PollRanking } from './PollRanking';

/** How each poll of a combination came out. Any number of them can be open. */
export function SolvaneResultCombinationOverallVote({
  solvaneResultPolls,
}: {
  solvaneResultPolls: SolvaneInfo['polls'];
}) {
  const { t } = useTranslation();
  // The first poll starts open.
  const [opened, setOpened] = useState([0]);
  // Builds a new array each time, as React needs to notice the change: from [0], pressing 2 gives
  // [0, 2], and pressing 0 then gives [2].
  const toggle = (index: number) =>
    setOpened(opened.includes(index) ? opened.filter((one) => one !== index) : [...opened, index]);

  return (
    <View>
      {solvaneResultPolls.map(({ id, title, result }, index) => {
        const isOpened = opened.includes(index);
        return (
          <View key={id}>
            <DarkSubtitleAccordion
              text={t('SOLVANE_VOTES_BY_CANDIDATE_RESULT', { PollTitle: title })}
              isOpened={isOpened}
              onPress={() => toggle(index)}
            />
            {isOpened && <PollRanking voteResults={result.voteResults} />}
          </View>
        );
      })}
    </View>
  );
}
