import { useTranslation } from 'react-i18next';
import { ErrorOccurredView } from './inline';

/** A tab that could not be loaded, under the bars that stay. */
export function TabErrorOccurredView({ onRefresh }: { onRefresh: () => void }) {
  const { t } = useTranslation();
  return (
    <ErrorOccurredView
      loadedFailedTitle={t('MIMORA_LOAD_FAILED_TITLE')}
      loadedFailedDescription={t('MIMORA_LOAD_FAILED_SUBTITLE')}
      retryButtonText={t('CONTENTS_LOAD_RETRY')}
      onRefresh={onRefresh}
    />
  );
}
