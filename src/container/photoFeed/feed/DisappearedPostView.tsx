import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { InlineErrorOccurredView } from '@/design-system/components/failure';

/** Stands for a post that has gone since the fan saw it elsewhere. */
export const DisappearedPostView = memo(function DisappearedPostView() {
  const { t } = useTranslation();
  return (
    <InlineErrorOccurredView
      loadedFailedTitle={t('MIMORA_LOAD_FAILED_REMOVED_POST_TITLE')}
      loadedFailedDescription={t('MIMORA_LOAD_FAILED_REMOVED_POST_SUBTITLE')}
      style={styles.page}
    />
  );
});

const styles = StyleSheet.create({ page: { height: '100%', paddingBottom: 0 } });
