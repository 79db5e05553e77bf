/*
 * Covers the scanner with a message and a single button once claiming a card has failed. It keeps
 * no state and can't close itself: `MintMain` shows it as long as `hasFailed` holds, and
 * `onConfirm` is what has to end that.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { OneButtonFooter } from '@/design-system/components';
import { BalancedText } from '@/design-system/components/texts';
import { BackDropWrapper } from '@/design-system/overlays/dialog';
import { colors, tavioTypography } from '@/design-system/tokens';

/** Tells that the card is not the fan's yet. */
export function MintingFailedModal({ onConfirm }: { onConfirm: () => void }) {
  const { t } = useTranslation();
  // The button's colours are passed in explicitly, violet on white, to stand out from the dark
  // layer.
  return (
    <BackDropWrapper wrapperStyle={styles.layer}>
      <BalancedText role="heading" style={styles.title}>
        {t('QR_SCAN_FAIL_TITLE')}
      </BalancedText>
      <BalancedText style={styles.description}>{t('QR_SCAN_FAIL_DESC')}</BalancedText>
      <OneButtonFooter
        buttonText={t('QR_SCAN_FAIL_CTA')}
        buttonWidth={160}
        buttonColor={colors.tavioWhite}
        buttonTextColor={colors.violet500}
        onPress={onConfirm}
        containerStyle={styles.button}
      />
    </BackDropWrapper>
  );
}

/**
 * Values written after a spread token win over those in it, so `lineHeight` and the colours have
 * to stay below the spread to take effect.
 */
const styles = StyleSheet.create({
  layer: {
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    // Twice as dark: the card still lies bright behind the texts.
    backgroundColor: colors.tavioDim,
  },
  title: {
    ...tavioTypography.LargetitleSB24,
    lineHeight: 30,
    color: colors.tavioWhite,
    textAlign: 'center',
  },
  description: {
    ...tavioTypography.BodyR14,
    marginTop: 12,
    color: colors.tavioWhite,
    textAlign: 'center',
  },
  button: { marginTop: 40 },
});
