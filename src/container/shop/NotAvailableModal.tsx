/*
 * Draws a modal card with a title, a text and one button through the overlay portal. It has no
 * open or closed state: it stands as long as the caller renders it, so the button's callback has
 * to make the caller stop doing so.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ModalButtonFooter, ModalCard } from '@/design-system/components';
import { BalancedText } from '@/design-system/components/texts';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface NotAvailableModalProps {
  /** The only way on. It has to take the modal away. */
  onButtonPress: () => void;
  /**
   * Called from a mount effect, so it follows each appearance of the modal and not each render.
   */
  onView?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Tells that a product is not on sale any more, or not yet. */
export function NotAvailableModal({
  onButtonPress,
  onView,
  containerStyle,
}: NotAvailableModalProps) {
  const { t } = useTranslation();
  // The effect event calls the onView at hand without being a dependency. Were onView listed as
  // one, a caller's inline function, new on each render, would run the effect again each time.
  const onFirstDrawn = useEffectEvent(() => onView?.());
  useEffect(() => onFirstDrawn(), []);

  return (
    <OverlayPortal>
      <ModalCard
        containerStyle={containerStyle}
        footer={
          <ModalButtonFooter
            buttonText={t('SHOP_PURCHASE_CLOSED_CTA')}
            buttonColor={tavioColors.Mono750}
            buttonTextColor={tavioColors.Violet300}
            onPress={onButtonPress}
          />
        }
      >
        <View style={styles.texts}>
          <BalancedText role="heading" style={styles.title}>
            {t('SHOP_PURCHASE_CLOSED_TITLE')}
          </BalancedText>
          <BalancedText style={styles.description}>{t('SHOP_PURCHASE_CLOSED_DESC')}</BalancedText>
        </View>
      </ModalCard>
    </OverlayPortal>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 12, paddingHorizontal: 24, paddingBottom: 32 },
  title: { ...tavioTypography.TitleSB20, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono300, textAlign: 'center' },
});
