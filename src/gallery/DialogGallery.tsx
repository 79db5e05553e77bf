import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SolidButton, TextButton } from '@/design-system/components/buttons';
import {
  BackDropWrapper,
  Dialog,
  useDialogStore,
  type DialogProps,
} from '@/design-system/overlays/dialog';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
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

function ClosingBackdrop() {
  const [isOpen, setIsOpen] = useState(false);
  const [times, setTimes] = useState(0);
  const open = () => {
    setIsOpen(true);
    setTimes(times + 1);
  };
  return (
    <View style={styles.backdrop}>
      <TextButton text="Open" onPress={open} />
      <Text style={tavioTypography.BodyR14}>{`Opened: ${times}`}</Text>
      {isOpen && (
        <OverlayPortal>
          <BackDropWrapper onClose={() => setIsOpen(false)} wrapperStyle={styles.foot}>
            <Text role="note" style={styles.content}>
              A touch here changes nothing
            </Text>
          </BackDropWrapper>
        </OverlayPortal>
      )}
    </View>
  );
}

export const examples: Example[] = [
  // First, so that its foot never covers its button.
  { title: 'Backdrop that a touch closes', Example: ClosingBackdrop },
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
  backdrop: { alignItems: 'flex-start', gap: 4 },
  foot: { justifyContent: 'flex-end' },
  content: {
    ...tavioTypography.BodyM14,
    padding: 24,
    borderRadius: 12,
    textAlign: 'center',
    backgroundColor: tavioColors.Mono650,
  },
});
