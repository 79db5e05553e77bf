import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ModalButtonFooter, ModalCard } from '@/design-system/components';
import { colors } from '@/design-system/tokens';

interface ModalProps {
  children: ReactNode;
  footerButtonText: string;
  onFooterButtonPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A card over the dimmed screen. Its button, the ground around it and the back key all close it. */
export const Modal = ({
  children,
  footerButtonText,
  onFooterButtonPress,
  containerStyle,
}: ModalProps) => (
  <ModalCard
    onClose={onFooterButtonPress}
    containerStyle={containerStyle}
    footer={
      <ModalButtonFooter
        buttonText={footerButtonText}
        buttonColor={colors.mono750}
        onPress={onFooterButtonPress}
      />
    }
  >
    {children}
  </ModalCard>
);
