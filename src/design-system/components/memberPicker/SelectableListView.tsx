import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { tavioColors, tavioTypography } from '../../tokens';
import { chunkWithPad } from '@/utils/chunkWithPad';
import { Picture } from '../images';
import { isSameItem, type MemberItem } from './memberItem';

interface SelectableListViewProps<Item extends MemberItem> {
  /** Of a single choice the chosen item takes no press. */
  mode: 'single' | 'multi';
  items: readonly Item[];
  selected: readonly MemberItem[] | MemberItem;
  onItemPressed: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
  /** For each row. */
  chunkStyle?: StyleProp<ViewStyle>;
}

const COLUMNS = 3;

/** A grid of round pictures to choose from. The caller keeps the choice. */
export function SelectableListView<Item extends MemberItem>({
  mode,
  items,
  selected,
  onItemPressed,
  style,
  chunkStyle,
}: SelectableListViewProps<Item>) {
  const chosen = Array.isArray(selected) ? selected : [selected];

  return (
    <View role={mode === 'single' ? 'radiogroup' : 'group'} style={[styles.grid, style]}>
      {chunkWithPad(items, COLUMNS, null).map((row, rowIndex) => (
        <View key={rowIndex} style={[styles.row, chunkStyle]}>
          {row.map((item, column) => {
            if (!item) return <View key={column} style={styles.cell} />;
            const isChosen = chosen.some((one) => isSameItem(one, item));
            return (
              <Pressable
                key={column}
                role={mode === 'single' ? 'radio' : 'checkbox'}
                aria-checked={isChosen}
                onPress={() => {
                  if (mode === 'multi' || !isChosen) onItemPressed(item);
                }}
                style={styles.cell}
              >
                <View style={styles.picture}>
                  <Picture
                    source={item.profileImageUrl}
                    style={StyleSheet.absoluteFill}
                    accessibilityLabel=""
                  />
                  {isChosen && <View style={styles.ring} />}
                </View>
                <Text numberOfLines={2} style={[styles.name, isChosen && styles.chosenName]}>
                  {item.name}
                </Text>
              </Pressable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: 20 },
  row: { flexDirection: 'row', gap: 16 },
  cell: { flex: 1, gap: 4, paddingVertical: 4 },
  picture: {
    aspectRatio: 1,
    marginHorizontal: 4,
    borderRadius: 999,
    overflow: 'hidden',
    backgroundColor: tavioColors.Mono700,
  },
  ring: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: 999,
    borderColor: tavioColors.Violet500,
    backgroundColor: tavioColors.Dim20Violet500,
  },
  name: { ...tavioTypography.BodyM14, color: tavioColors.Mono500, textAlign: 'center' },
  chosenName: { color: tavioColors.Mono0 },
});
