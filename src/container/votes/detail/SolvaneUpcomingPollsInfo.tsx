import { useTranslation } from 'react-i18next';
import { DarkSingleColumnCard } from '@/design-system/components';
import type { UpcomingPoll } from '@/domain/votes';
import { PollCards } from './PollCards';

interface SolvaneUpcomingPollsInfoProps {
  upcomingPollsList: UpcomingPoll[];
  pollsLength: number;
}

/** The polls that are still to come. */
export function SolvaneUpcomingPollsInfo({
  upcomingPollsList,
  pollsLength,
}: SolvaneUpcomingPollsInfoProps) {
  const { t } = useTranslation();
  return (
    <PollCards
      title={t('SOLVANE_UPCOMING_VOTE')}
      polls={upcomingPollsList}
      cardWidth={128}
      renderPoll={(poll) => <DarkSingleColumnCard {...poll} pollsLength={pollsLength} />}
      style={{ marginTop: 32 }}
    />
  );
}
