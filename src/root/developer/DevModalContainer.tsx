import { useState } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { DevModalAccordionMenu, DevModalSingleMenu } from './DevMenuRows';
import { devModalMenu } from './devModalMenu';
import { useShake } from './useShake';

/** The developers' menu, which opens when the phone is shaken. */
export function DevModalContainer() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useShake(() => setOpen(true));

  return (
    <Modal transparent visible={isOpen} onRequestClose={close}>
      <Pressable style={styles.backdrop} onPress={close} aria-label="Close">
        <Pressable style={styles.panel} onPress={close} accessible={false}>
          <Text style={styles.title}>Dev</Text>
          <ScrollView style={styles.list}>
            {devModalMenu.map((item) =>
              item.type === 'single' ? (
                <DevModalSingleMenu key={item.key} item={item} closeModal={close} />
              ) : (
                <DevModalAccordionMenu key={item.key} item={item} closeModal={close} />
              ),
            )}
          </ScrollView>
        </Pressable>
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tavioColors.Dim70Black,
  },
  panel: {
    width: '100%',
    maxWidth: '70%',
    minHeight: '60%',
    maxHeight: '90%',
    backgroundColor: tavioColors.Mono800,
  },
  title: { ...tavioTypography.DisplayB36, padding: 24, color: tavioColors.Mono0 },
  list: { flexGrow: 1, paddingHorizontal: 12 },
});
