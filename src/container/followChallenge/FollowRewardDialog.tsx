/*
 * Shows one card in a modal with a single button, drawn through OverlayPortal. It keeps no state:
 * the caller shows it by rendering it with a card, and the button does nothing but call onConfirm.
 * The list component takes an array, so the card is passed as a list of one.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { HorizontalVosselList } from '@/design-system/cards';
import { TavioOneButtonModal } from '@/design-system/components';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { tavioTypography } from '@/design-system/tokens';
import type { Vossel } from '@/domain/cards';
import { RewardLine } from './RewardLine';

interface FollowRewardDialogProps {
  vossel: Vossel;
  /**
   * Nothing in the dialog closes it, so the caller has to stop rendering it when this is called.
   */
  onConfirm: () => void;
}

/** Hands over the card. */
export function FollowRewardDialog({ vossel, onConfirm }: FollowRewardDialogProps) {
  const { t } = useTranslation();
  return (
    <OverlayPortal>
      <TavioOneButtonModal
        content={() => (
          <View style={styles.content}>
            <Text role="heading" style={styles.title}>
              {t('MODAL_RESULTVOSSEL_TITLE')}
            </Text>
            <RewardLine vunoAmount={vossel.vunoAmount} />
            <HorizontalVosselList size={231} list={[vossel]} />
          </View>
        )}
        footerButtonText={t('MODAL_RESULTVOSSEL_CTA')}
        onFooterbButtonPress={onConfirm}
      />
    </OverlayPortal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 4 },
  title: { ...tavioTypography.TitleM20, textAlign: 'center' },
});
