import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons/SolidButton';
import { Dialog, useDialogStore, type DialogProps } from '@/design-system/overlays/dialog';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const TEXTS = {
  title: 'Leave without saving?',
  description: 'The changes that you made to your profile will be lost.',
};

function Opener({ label, dialog }: { label: string; dialog: (close: () => void) => DialogProps }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.row}>
      <SolidButton text={label} color="Secondary" size="H44" onPress={() => setIsOpen(true)} />
      {isOpen && <Dialog {...dialog(() => setIsOpen(false))} />}
    </View>
  );
}

function AppWide() {
  const { showDialog, onClose } = useDialogStore();
  const second: DialogProps = {
    title: 'Second',
    buttonVariant: 'single',
    onPress: onClose,
  };
  return (
    <SolidButton
      text="Show the app-wide dialog"
      color="Secondary"
      size="H44"
      onPress={() =>
        showDialog({
          ...TEXTS,
          buttonVariant: 'double',
          onLeftButtonPress: onClose,
          onRightButtonPress: () => showDialog(second),
        })
      }
    />
  );
}

export const examples: Example[] = [
  {
    title: 'One button',
    Example: () => (
      <Opener
        label="Open"
        dialog={(close) => ({ ...TEXTS, buttonVariant: 'single', onPress: close })}
      />
    ),
  },
  {
    title: 'Two buttons',
    Example: () => (
      <Opener
        label="Open"
        dialog={(close) => ({
          ...TEXTS,
          buttonVariant: 'double',
          onLeftButtonPress: close,
          onRightButtonPress: close,
        })}
      />
    ),
  },
  {
    title: 'Two buttons, stacked',
    Example: () => (
      <Opener
        label="Open"
        dialog={(close) => ({
          ...TEXTS,
          buttonVariant: 'double',
          buttonDirection: 'column',
          leftButtonText: 'Keep editing',
          rightButtonText: 'Leave',
          onLeftButtonPress: close,
          onRightButtonPress: close,
        })}
      />
    ),
  },
  {
    title: 'Close cross and content',
    Example: () => (
      <Opener
        label="Open"
        dialog={(close) => ({
          title: 'A first look at the new season of cards',
          buttonVariant: 'none',
          onCloseButtonPress: close,
          children: <Text style={styles.content}>The caller&apos;s own content</Text>,
        })}
      />
    ),
  },
  { title: 'App-wide', Example: AppWide },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  content: {
    ...tavioTypography.BodyM14,
    padding: 24,
    borderRadius: 12,
    textAlign: 'center',
    backgroundColor: tavioColors.Mono650,
  },
});
