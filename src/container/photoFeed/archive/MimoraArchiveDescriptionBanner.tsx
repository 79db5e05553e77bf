/*
 * Renders one translated sentence as a centred caption on a background of its own. It takes no
 * props and asks for no data, so it looks the same whatever the archive holds.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Says what the archive is for, and stays above it. */
export function MimoraArchiveDescriptionBanner() {
  const { t } = useTranslation();
  return <Text style={styles.banner}>{t('MIMORA_COLLECTION_EMPHASIS_DESCRIPTION')}</Text>;
}

const styles = StyleSheet.create({
  banner: {
    ...tavioTypography.CaptionM12,
    color: tavioColors.Mono400,
    textAlign: 'center',
    paddingHorizontal: 20,
    paddingVertical: 10,
    backgroundColor: tavioColors.Mono800,
  },
});
