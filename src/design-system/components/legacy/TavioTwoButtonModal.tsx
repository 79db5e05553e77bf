import { memo, useEffect, useEffectEvent, type ReactElement } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { BackDropWrapper } from '../../overlays/dialog';
import { colors } from '../../tokens';
import { ModalButtonFooter, type ModalButtonFooterProps } from './ModalButtonFooter';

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
  const { width } = useWindowDimensions();
  const onFirstShown = useEffectEvent(() => viewLog?.());
  useEffect(() => onFirstShown(), []);

  return (
    <BackDropWrapper wrapperStyle={styles.centred}>
      <View
        role="dialog"
        style={[styles.card, { width: Math.min(width - 32, 398) }, containerStyle]}
      >
        {content?.()}
        <View style={styles.footer}>
          <ModalButtonFooter buttonColor={colors.mono750} {...footerLeftButton} />
          <View style={styles.line} />
          <ModalButtonFooter buttonColor={colors.mono750} {...footerRightButton} />
        </View>
      </View>
    </BackDropWrapper>
  );
});

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  card: {
    overflow: 'hidden',
    paddingTop: 38,
    borderRadius: 16,
    backgroundColor: colors.mono750,
  },
  footer: { flexDirection: 'row' },
  line: { width: 1, backgroundColor: colors.mono600 },
});
