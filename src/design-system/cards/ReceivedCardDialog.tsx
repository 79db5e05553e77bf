/*
 * Shows one received card in a modal with a single button. The card's width is worked out from the
 * screen's height, and the card goes as a list of one through the row that can also show several.
 * The button calls onConfirm, which leaves it to the parent to take the dialog away.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { Vossel } from '@/domain/cards';
import { TavioOneButtonModal } from '../components/legacy/modals';
import { BalancedText } from '../components/texts';
import { useIsInFront } from '../hooks/useIsInFront';
import { useScreenDimensions } from '../hooks/useScreenDimensions';
import { OverlayPortal } from '../overlays/OverlayPortal';
import { tavioTypography, widthRatioForVossel } from '../tokens';
import { HorizontalVosselList } from './HorizontalVosselList';
import { ReceivedLine } from './ReceivedLine';

interface ReceivedCardDialogProps {
  vossel: Vossel;
  onConfirm: () => void;
}

/**
 * The largest width; low screens get a smaller card.
 */
const CARD_WIDTH = 231;
/** What title, texts and button need on a low phone. */
const REST = 260;

/** Hands over a card. While a link leads the fan to another page, it waits for them to come back. */
export function ReceivedCardDialog({ vossel, onConfirm }: ReceivedCardDialogProps) {
  const { t } = useTranslation();
  const { height } = useScreenDimensions();
  const isInFront = useIsInFront();
  // The height that REST leaves, times the ratio of width to height, is the widest card that fits.
  // With a ratio of 0.65, for example, a height of 560 leaves 300 and gives 195, while 700 would
  // give 286 and is capped at 231.
  const size = Math.min(CARD_WIDTH, (height - REST) * widthRatioForVossel);
  // Has to stay behind the hooks, which must run in the same order on each render.
  if (!isInFront) return null;
  return (
    <OverlayPortal>
      <TavioOneButtonModal
        content={() => (
          <View style={styles.content}>
            <BalancedText role="heading" style={styles.title}>
              {t('MODAL_RESULTVOSSEL_TITLE')}
            </BalancedText>
            <ReceivedLine vunoAmount={vossel.vunoAmount} />
            <HorizontalVosselList size={size} list={[vossel]} />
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
