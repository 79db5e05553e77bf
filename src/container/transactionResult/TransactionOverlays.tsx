import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { Dialog, DialogCheckButton } from '@/design-system/overlays/dialog';
import { TavioLoading } from '@/design-system/overlays/loading';
import { tavioColors } from '@/design-system/tokens';

interface QuestionProps {
  title: string;
  description: string;
  cancel: () => void;
  confirm: (isLastTime: boolean) => void;
}

interface TransactionOverlaysProps extends QuestionProps {
  isAsking: boolean;
  isRunning: boolean;
  /** What is on its way. */
  children?: ReactNode;
}

/** The question before a transaction, and the layer that covers the page until it is through. */
export function TransactionOverlays({
  isAsking,
  isRunning,
  children,
  ...question
}: TransactionOverlaysProps) {
  // A link may have opened another page meanwhile, which these would cover.
  if (!useIsInFront()) return null;
  if (isAsking) return <Question {...question} />;
  if (!isRunning) return null;
  return (
    // At once: a touch on the page below could leave it, and the fan would never see the result.
    <TavioLoading isDelay={false} containerStyle={styles.cover}>
      {children}
    </TavioLoading>
  );
}

function Question({ title, description, cancel, confirm }: QuestionProps) {
  const [isLastTime, setIsLastTime] = useState(false);
  return (
    <Dialog
      title={title}
      description={description}
      buttonVariant="double"
      onLeftButtonPress={cancel}
      onRightButtonPress={() => confirm(isLastTime)}
    >
      <DialogCheckButton isChecked={isLastTime} onCheckClick={() => setIsLastTime(!isLastTime)} />
    </Dialog>
  );
}

// Darker than usual: names have to be read over a page full of pictures.
const styles = StyleSheet.create({ cover: { backgroundColor: tavioColors.Dim90Mono800 } });
