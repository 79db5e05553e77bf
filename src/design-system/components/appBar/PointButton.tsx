import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { formatBigNumbersOver100K } from '@/utils/numberFormat';
import { assets } from '../../assets';
import { useWebShop } from '../../hooks/useWebShop';
import { tavioColors, tavioTypography } from '../../tokens';

export interface PointButtonProps {
  pointAmount?: number;
  /** Undefined while nobody knows yet: the place is kept free. */
  isPointUIVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** The user's points. A press takes the user over to the web shop, signed in. */
export function PointButton({
  pointAmount = 0,
  isPointUIVisible,
  containerStyle,
  onPress,
}: PointButtonProps) {
  const { t } = useTranslation();
  const openWebShop = useWebShop();
  const press = () => {
    onPress?.();
    void openWebShop();
  };

  if (isPointUIVisible === undefined) {
    return <View style={[styles.pill, styles.placeholder, containerStyle]} />;
  }
  if (!isPointUIVisible) return null;
  const points = formatBigNumbersOver100K(pointAmount);
  return (
    <Pressable
      role="button"
      aria-label={t('POINT_BALANCE', { points })}
      onPress={press}
      style={[styles.pill, containerStyle]}
    >
      <Image source={assets.IMAGE_POINT_COIN} style={styles.coin} accessibilityLabel="" />
      <Text style={styles.amount}>{points}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  placeholder: { width: 100 },
  coin: { width: 26, height: 26, transform: [{ rotate: '-15deg' }] },
  amount: { ...tavioTypography.BodyM14, marginHorizontal: 3 },
});
