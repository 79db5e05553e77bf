import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { BackDropWrapper } from '../../overlays/dialog';
import { colors } from '../../tokens';

interface ModalCardProps {
  children?: ReactNode;
  /** The buttons along its foot. */
  footer: ReactNode;
  /** Without it the buttons alone lead on. */
  onClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The card of the older modals, over the dimmed screen. */
export function ModalCard({ children, footer, onClose, containerStyle }: ModalCardProps) {
  const { width } = useWindowDimensions();
  return (
    <BackDropWrapper onClose={onClose} wrapperStyle={styles.centred}>
      <View
        role="dialog"
        style={[styles.card, { width: Math.min(width - 32, 398) }, containerStyle]}
      >
        {children}
        <View style={styles.footer}>{footer}</View>
      </View>
    </BackDropWrapper>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  card: {
    overflow: 'hidden',
    paddingTop: 38,
    borderRadius: 16,
    backgroundColor: colors.mono750,
  },
  footer: { flexDirection: 'row' },
});
