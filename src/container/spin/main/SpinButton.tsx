import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { SolidButton } from '@/design-system/components/buttons';

interface SpinButtonProps {
  /** None when the fan can't pay for a spin. */
  payment: 'free' | 'paid' | undefined;
  spinPointCost: number;
  disabled: boolean;
  onPress: () => void;
}

/** Starts the round, for a ticket or for points. */
export function SpinButton({ payment, spinPointCost, disabled, onPress }: SpinButtonProps) {
  const { t } = useTranslation();
  const isPaid = payment === 'paid';
  return (
    <View style={styles.footer}>
      <SolidButton
        text={
          isPaid ? t('SPIN_MAIN_USE_POINT_CTA', { pointAmount: spinPointCost }) : t('SPIN_MAIN_CTA')
        }
        leftIcon={
          isPaid
            ? () => <Image source={assets.IMAGE_POINT_COIN} alt="" style={styles.coin} />
            : undefined
        }
        disabled={disabled}
        containerStyle={styles.button}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 16 },
  button: { flexDirection: 'row', gap: 4 },
  coin: { width: 20, height: 20, transform: [{ rotate: '-15deg' }] },
});
