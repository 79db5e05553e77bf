import { useTranslation } from 'react-i18next';
import { EmptyMimoras } from '../today/EmptyMimoras';

/** The page of a fan who has posted nothing yet. */
export function MyMimoraEmptyPlaceholder() {
  const { t } = useTranslation();
  return (
    <EmptyMimoras title={t('MIMORA_MY_EMPTY_TITLE')} description={t('MIMORA_MY_EMPTY_DESC')} />
  );
}
