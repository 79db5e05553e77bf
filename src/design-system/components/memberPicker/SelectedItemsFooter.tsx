import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CloseIcon } from '../../icons';
import { tavioColors } from '../../tokens';
import { TextButton } from '../buttons';
import type { MemberItem } from './memberItem';

interface SelectedItemsFooterProps {
  items: readonly Pick<MemberItem, 'id' | 'name'>[];
  onRemove: (id: MemberItem['id']) => void;
}

/** The chosen names in a strip that keeps the newest one in view; a press removes a name. */
export function SelectedItemsFooter({ items, onRemove }: SelectedItemsFooterProps) {
  const strip = useRef<ScrollView>(null);
  if (items.length === 0) return null;
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={() => strip.current?.scrollToEnd({ animated: true })}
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
