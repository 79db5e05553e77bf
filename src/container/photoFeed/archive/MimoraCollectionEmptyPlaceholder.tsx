/*
 * Fills the shared empty page with the archive's own picture and texts. The refresh props are only
 * passed through, because the list that usually takes the pull is not there when this is shown.
 */
import { useTranslation } from 'react-i18next';
import { assets } from '@/design-system/assets';
import { EmptyMimorasPage } from '../today/EmptyMimoras';

interface MimoraCollectionEmptyPlaceholderProps {
  isRefreshing: boolean;
  onPullRefresh: () => void;
}

/** The tab of an artist whose fans have not kept any photo yet. */
export function MimoraCollectionEmptyPlaceholder({
  isRefreshing,
  onPullRefresh,
}: MimoraCollectionEmptyPlaceholderProps) {
  const { t } = useTranslation();
  return (
    <EmptyMimorasPage
      picture={assets.IMAGE_MIMORA_COLLECTION_EMPTY}
      title={t('MIMORA_TAB_ARCHIVE_EMPTY_TITLE')}
      description={t('MIMORA_TAB_ARCHIVE_EMPTY_DESC')}
      isRefreshing={isRefreshing}
      onPullToRefresh={onPullRefresh}
    />
  );
}
