import { memo, useEffect, useEffectEvent, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../../tokens';
import { ModalButtonFooter, type ModalButtonFooterProps } from './ModalButtonFooter';
import { ModalCard } from './ModalCard';

interface TavioTwoButtonModalProps {
  /** The modal's body. */
  content?: () => ReactElement;
  footerLeftButton: ModalButtonFooterProps;
  footerRightButton: ModalButtonFooterProps;
  /** Called once, when the modal first shows. */
  viewLog?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A card over the dimmed screen with two buttons, which alone lead on. */
export const TavioTwoButtonModal = memo(function TavioTwoButtonModal({
  content,
  footerLeftButton,
  footerRightButton,
  viewLog,
  containerStyle,
}: TavioTwoButtonModalProps) {
  const onFirstShown = useEffectEvent(() => viewLog?.());
  useEffect(() => onFirstShown(), []);

  return (
    <ModalCard
      containerStyle={containerStyle}
      footer={
        <>
          <ModalButtonFooter buttonColor={colors.mono750} {...footerLeftButton} />
          <View style={styles.line} />
          <ModalButtonFooter buttonColor={colors.mono750} {...footerRightButton} />
        </>
      }
    >
      {content?.()}
    </ModalCard>
  );
});

const styles = StyleSheet.create({ line: { width: 1, backgroundColor: colors.mono600 } });
