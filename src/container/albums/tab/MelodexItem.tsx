import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MelodexInfo } from '@/domain/albums';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';

interface MelodexItemProps {
  item: MelodexInfo;
  handleMelodexItemPress: (item: MelodexInfo) => void;
}

/** An album, and how many copies of it the fan has registered here. */
export function MelodexItem({ item, handleMelodexItemPress }: MelodexItemProps) {
  const { t } = useTranslation();
  return (
    <Pressable role="button" onPress={() => handleMelodexItemPress(item)} style={styles.cell}>
      <Picture
        source={item.image.albumThumbnail}
        recyclingKey={item.albumId}
        accessibilityLabel=""
        style={styles.cover}
      />
      <Text numberOfLines={1} style={styles.title}>
        {item.title}
      </Text>
      <View style={styles.badge}>
        <Text style={styles.count}>
          {t('MELODEX_AMOUNT', { n: formatNumbersOnlyWithComma(item.count ?? 0) })}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { gap: 6 },
  cover: { aspectRatio: 1, borderRadius: 12, backgroundColor: tavioColors.Mono800 },
  title: tavioTypography.BodyM14,
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: tavioColors.Mono800,
  },
  count: { ...tavioTypography.CaptionR12, color: tavioColors.Mono300 },
});
