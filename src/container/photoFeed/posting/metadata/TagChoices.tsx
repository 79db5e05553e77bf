import { StyleSheet, View } from 'react-native';
import { useDebouncedPress } from '@/design-system/hooks/useDebouncedPress';
import type { MimoraTag } from '@/domain/photoFeed';
import { BottomSheetSelectButton } from '../../BottomSheetSelectButton';

interface TagChoicesProps<Entry> {
  entries: readonly Entry[];
  onSelect: (entry: Entry) => void;
}

/** One button for each tag. A choice opens what comes next, which a second tap would close or press. */
export function TagChoices<Entry extends { tag: MimoraTag }>({
  entries,
  onSelect,
}: TagChoicesProps<Entry>) {
  const select = useDebouncedPress(onSelect);
  return (
    <View style={styles.choices}>
      {entries.map((entry) => (
        <BottomSheetSelectButton
          key={entry.tag.id}
          title={entry.tag.content}
          onPress={() => select(entry)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ choices: { gap: 8, paddingTop: 20, paddingBottom: 24 } });
