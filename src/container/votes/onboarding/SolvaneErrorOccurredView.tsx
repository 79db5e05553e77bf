import { useTranslation } from 'react-i18next';
import { VoteNotice } from './VoteNotice';

/** Votes that could not be read. No screen shows it yet. */
export function SolvaneErrorOccurredView({ onRefresh }: { onRefresh: () => void }) {
  const { t } = useTranslation();
  return (
    <VoteNotice
      title={t('SOLVANE_LOAD_FAILED')}
      description={t('SOLVANE_LOAD_NETWORK_FAILED_DESCRIPTION')}
      buttonText={t('SOLVANE_RESULT_RETRY')}
      onPress={onRefresh}
    />
  );
}
