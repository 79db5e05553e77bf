/*
 * Fills the sheet in which the fan picks a photo's source: a description with a highlighted part,
 * and below it one button for each source. The chosen source goes to onSelect whole, with its
 * types.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MimoraSource } from './mimoraTags';
import { TagChoices } from './TagChoices';

interface MimoraSourceBottomSheetContentProps {
  sources: readonly MimoraSource[];
  onSelect: (source: MimoraSource) => void;
}

export function MimoraSourceBottomSheetContent({
  sources,
  onSelect,
}: MimoraSourceBottomSheetContentProps) {
  const { t } = useTranslation();
  return (
    <>
      <Text style={styles.description}>
        {t('MIMORA_POSTING_SELECT_SOURCE_BOTTOMSHEET_DESCRIPTION_1')}
        <Text style={styles.emphasis}>
          {t('MIMORA_POSTING_SELECT_SOURCE_BOTTOMSHEET_DESCRIPTION_2')}
        </Text>
        {t('MIMORA_POSTING_SELECT_SOURCE_BOTTOMSHEET_DESCRIPTION_3')}
      </Text>
      <TagChoices entries={sources} onSelect={onSelect} />
    </>
  );
}

/**
 * The emphasis sets only a colour, since a Text nested in another Text inherits its typography.
 */
const styles = StyleSheet.create({
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
  emphasis: { color: tavioColors.Violet300 },
});
