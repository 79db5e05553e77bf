/*
 * Fills the sheet in which the fan picks a photo's type, with a description above one button for
 * each type of the given source.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MimoraTag } from '@/domain/photoFeed';
import type { MimoraSource } from './mimoraTags';
import { TagChoices } from './TagChoices';

interface MimoraTypeBottomSheetContentProps {
  /**
   * Each entry wraps its tag, which is the shape TagChoices takes. The wrapper is dropped before
   * onSelect gets the tag.
   */
  types: MimoraSource['children'];
  onSelect: (type: MimoraTag) => void;
}

export function MimoraTypeBottomSheetContent({
  types,
  onSelect,
}: MimoraTypeBottomSheetContentProps) {
  const { t } = useTranslation();
  return (
    <>
      <Text style={styles.description}>
        {t('MIMORA_POSTING_SELECT_TYPE_BOTTOMSHEET_DESCRIPTION')}
      </Text>
      <TagChoices entries={types} onSelect={({ tag }) => onSelect(tag)} />
    </>
  );
}

const styles = StyleSheet.create({
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
});
