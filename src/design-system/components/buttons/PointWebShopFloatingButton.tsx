import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useWebShop } from '../../hooks/useWebShop';
import { tavioTypography } from '../../tokens';
import { PointColorButton } from './PointColorButton';

interface PointWebShopFloatingButtonProps {
  /** Names the calling screen in analytics. */
  path: string;
  /** Where the button floats. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** Takes the signed-in user over to the web shop, where points are sold. */
export function PointWebShopFloatingButton({
  path,
  containerStyle,
}: PointWebShopFloatingButtonProps) {
  const { t } = useTranslation();
  const openWebShop = useWebShop();
  const press = () =>
    openWebShop(() => logEvent(ANALYTICS_EVENT_KEY.CLICK_POINT_BUTTON_WEBSHOP, { path }));

  return (
    <PointColorButton containerStyle={[containerStyle, styles.floating]} onPress={press}>
      <Text style={tavioTypography.BodyM14}>{t('SPIN_POINT_RECHARGE_CTA')}</Text>
    </PointColorButton>
  );
}

const styles = StyleSheet.create({ floating: { position: 'absolute' } });
