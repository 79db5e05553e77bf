import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { textOf, type DevMenuItem, type DevMenuOption } from './devModalMenu';

interface RowProps<Kind extends DevMenuItem['type']> {
  item: Extract<DevMenuItem, { type: Kind }>;
  closeModal: () => void;
}

export function DevModalSingleMenu({ item, closeModal }: RowProps<'single'>) {
  const choose = () => {
    item.onPress();
    closeModal();
  };
  return (
    <Pressable role="button" style={styles.entry} onPress={choose}>
      <Text style={styles.entryText}>{textOf(item.name)}</Text>
    </Pressable>
  );
}

export function DevModalAccordionMenu({ item, closeModal }: RowProps<'accordion'>) {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        style={styles.entry}
        onPress={() => setExpanded(!isExpanded)}
      >
        <Text style={styles.entryText}>{textOf(item.name)}</Text>
      </Pressable>
      {isExpanded &&
        item.options.map(({ name, onPress }, index) => (
          <Submenu
            key={index}
            name={name}
            onPress={() => {
              onPress();
              closeModal();
            }}
          />
        ))}
    </>
  );
}

function Submenu({ name, onPress }: DevMenuOption) {
  return (
    <Pressable role="button" style={styles.option} onPress={onPress}>
      <Text style={styles.optionText}>{textOf(name)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  entry: { padding: 24, borderTopWidth: 1, borderTopColor: tavioColors.Mono500 },
  entryText: { ...tavioTypography.BodyM16, color: tavioColors.Mono0 },
  option: {
    paddingVertical: 12,
    paddingRight: 24,
    paddingLeft: 36,
    borderTopWidth: 0.5,
    borderTopColor: tavioColors.Mono700,
  },
  optionText: { ...tavioTypography.BodyM14, color: tavioColors.Mono0 },
});
