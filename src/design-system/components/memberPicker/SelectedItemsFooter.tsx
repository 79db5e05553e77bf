import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CloseIcon } from '../../icons';
import { tavioColors } from '../../tokens';
import { TextButton } from '../buttons';
import type { MemberItem } from './memberItem';

interface SelectedItemsFooterProps {
  items: readonly Pick<MemberItem, 'id' | 'name'>[];
  onRemove: (id: MemberItem['id']) => void;
  /** A new name may come in anywhere. The strip then moves only for one at its end. */
  isSorted?: boolean;
}

/** The chosen names in a strip that keeps the newest one in view; a press removes a name. */
export function SelectedItemsFooter({
  items,
  onRemove,
  isSorted = false,
}: SelectedItemsFooterProps) {
  const strip = useRef<ScrollView>(null);
  const lastInView = useRef<MemberItem['id']>(undefined);
  const showEnd = () => {
    const last = items.at(-1)?.id;
    if (!isSorted || last !== lastInView.current) strip.current?.scrollToEnd({ animated: true });
    lastInView.current = last;
  };

  if (items.length === 0) return null;
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={showEnd}
      style={styles.band}
      contentContainerStyle={styles.names}
    >
      {items.map(({ id, name }) => (
        <TextButton
          key={id}
          text={name}
          color="Secondary"
          size="M14"
          RightIcon={CloseIcon}
          onPress={() => onRemove(id)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  band: { flexGrow: 0, width: '100%', backgroundColor: tavioColors.Mono700 },
  names: { gap: 8, paddingHorizontal: 18, paddingVertical: 4 },
});
