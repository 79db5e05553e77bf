/*
 * Draws the sub-categories as a row of chips that scrolls sideways. The selection lives with the
 * caller: a press reports the whole item, and the chip lights up when the new selectedItem comes
 * back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ChipButton } from '@/design-system/components/buttons';
import type { BadgeSubCategory } from '@/domain/badges';

interface BadgeSubCategoryFilterProps {
  items: readonly BadgeSubCategory[];
  /**
   * Compared by key, so an equal item that is another object still lights its chip.
   */
  selectedItem: BadgeSubCategory;
  onPress: (item: BadgeSubCategory) => void;
}

export const BadgeSubCategoryFilter = ({
  items,
  selectedItem,
  onPress,
}: BadgeSubCategoryFilterProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.chips}
  >
    {items.map((item) => (
      <ChipButton
        key={item.key}
        label={item.value}
        activated={item.key === selectedItem.key}
        onPress={() => onPress(item)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  // To the edges of the screen.
  row: { marginTop: 16, marginHorizontal: -16 },
  chips: { gap: 8, paddingHorizontal: 16 },
});
