/*
 * Heads a grid with the ordinal of the reward that the fan is now filling it for. The count covers
 * the rewards already received, so one is added: a missing count or 0 gives the first, 2 gives the
 * third. Thanks to memo it sits out renders of its parent that leave the count alone, such as the
 * one after the reward's width is measured.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ordinalText } from '@/core/i18n';
import { RichText } from '@/design-system/components/richText';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface GridHeaderProps {
  /** How often the grid has rewarded the fan before. */
  ownedRewardVosselCount?: number;
}

export const PureGridHeader = memo(function GridHeader({
  ownedRewardVosselCount = 0,
}: GridHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <RichText
        role="heading"
        i18nKey="GRID_DETAIL_HEADER_TITLE"
        values={{ n: ordinalText(ownedRewardVosselCount + 1) }}
        style={styles.title}
      />
      <Text style={styles.subtitle}>{t('GRID_DETAIL_HEADER_DESC')}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: 16 },
  title: { ...tavioTypography.LargetitleSB24, textAlign: 'center' },
  subtitle: { ...tavioTypography.BodyR14, color: tavioColors.Mono500, textAlign: 'center' },
});
