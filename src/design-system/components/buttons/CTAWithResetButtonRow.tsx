import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SolidButton } from './SolidButton';

interface CTAWithResetButtonRowProps {
  ctaButtonLabel?: string;
  isCtaButtonDisabled: boolean;
  isResetButtonDisabled: boolean;
  onResetButtonClick: () => void;
  onCTAButtonClick: () => void;
}

/** Below a choice of several things: takes all of it back, or goes on with it. */
export function CTAWithResetButtonRow({
  ctaButtonLabel,
  isCtaButtonDisabled,
  isResetButtonDisabled,
  onResetButtonClick,
  onCTAButtonClick,
}: CTAWithResetButtonRowProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <SolidButton
        text={t('SELECT_VOSSEL_RESET')}
        color="Secondary"
        disabled={isResetButtonDisabled}
        onPress={() => onResetButtonClick()}
        containerStyle={styles.reset}
      />
      <SolidButton
        text={ctaButtonLabel ?? t('SELECT_VOSSEL_CTA')}
        disabled={isCtaButtonDisabled}
        onPress={() => onCTAButtonClick()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  reset: { flexGrow: 0, flexShrink: 0, flexBasis: '35%' },
});
