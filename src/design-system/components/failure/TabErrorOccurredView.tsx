import { useTranslation } from 'react-i18next';
import { InlineErrorOccurredView } from './InlineErrorOccurredView';

/** A tab that could not be loaded, under the bars that stay. */
export function TabErrorOccurredView({ onRefresh }: { onRefresh: () => void }) {
  const { t } = useTranslation();
  return (
    <InlineErrorOccurredView
      loadedFailedTitle={t('MIMORA_LOAD_FAILED_TITLE')}
      loadedFailedDescription={t('MIMORA_LOAD_FAILED_SUBTITLE')}
      retryButtonText={t('CONTENTS_LOAD_RETRY')}
      onRefresh={onRefresh}
    />
  );
}
