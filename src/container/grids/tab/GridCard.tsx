/*
 * Draws an edition as an upright card, for lists whose items stand side by side. It takes the same
 * props as `GridRow`, so the list can swap one for the other. The wording of its count depends on
 * both the number and the kind of reward.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { URIImageLoader } from '@/design-system/components/images';
import { ChevronRightIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { EditionRewardType } from '@/domain/grids';
import type { GridItemProps } from './GridRow';

export function GridCard({ edition, onPress }: GridItemProps) {
  const { t } = useTranslation();
  const { completedGrids } = edition.status;
  // Both suffixes go into the translation key, plural first: 3 completed grids of a unit edition
  // give EDITION_COMPLETE_PLURAL_UNIT, 1 of another kind gives EDITION_COMPLETE. Zero takes the
  // singular key, and all four combinations need a translation.
  const plural = completedGrids > 1 ? '_PLURAL' : '';
  const unit = edition.rewardType === EditionRewardType.UNIT ? '_UNIT' : '';
  return (
    <Pressable role="button" onPress={onPress} style={styles.card}>
      <View style={styles.head}>
        <URIImageLoader uri={edition.image} width={40} height={40} />
        <ChevronRightIcon width={20} height={20} color={tavioColors.Mono400} />
      </View>
      <Text style={styles.title}>{edition.title}</Text>
      <Text style={styles.subtitle}>{edition.subtitle}</Text>
      <Text style={styles.count}>
        {t(`EDITION_COMPLETE${plural}${unit}`, { strNumber: completedGrids })}
      </Text>
    </Pressable>
  );
}

/**
 * `flex: 1` shares the row's width among the cards, and the automatic top margin pushes the count
 * to the bottom of the fixed height.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    height: 200,
    padding: 15,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono800,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { ...tavioTypography.BodyM16, marginTop: 12 },
  subtitle: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
  count: { ...tavioTypography.CaptionR12, marginTop: 'auto', color: tavioColors.Violet300 },
});
