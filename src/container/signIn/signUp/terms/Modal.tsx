import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ModalButtonFooter } from '@/design-system/components';
import { BackDropWrapper } from '@/design-system/overlays/dialog';
import { colors } from '@/design-system/tokens';

interface ModalProps {
  children: ReactNode;
  footerButtonText: string;
  onFooterButtonPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A card over the dimmed screen. Its button, the ground around it and the back key all close it. */
export function Modal({
  children,
  footerButtonText,
  onFooterButtonPress,
  containerStyle,
}: ModalProps) {
  const { width } = useWindowDimensions();
  return (
    <BackDropWrapper onClose={onFooterButtonPress} wrapperStyle={styles.centred}>
      <View
        role="dialog"
        style={[styles.card, { width: Math.min(width - 32, 398) }, containerStyle]}
      >
        {children}
        <View style={styles.footer}>
          <ModalButtonFooter
            buttonText={footerButtonText}
            buttonColor={colors.mono750}
            onPress={onFooterButtonPress}
          />
        </View>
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
