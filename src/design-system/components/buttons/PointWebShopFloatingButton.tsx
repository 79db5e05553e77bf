import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { usePostWebLoginToken, webShopLoginAddress } from '@/data';
import { links } from '@/platform/links';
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
  const { issueUserWebLoginToken } = usePostWebLoginToken();

  const openWebShop = async () => {
    try {
      const token = await issueUserWebLoginToken();
      if (!token) return AppLogger.error('Failed to get token');
      const address = webShopLoginAddress(token);
      if (!(await links.canOpen(address))) return AppLogger.error('Cannot open URL:');
      await links.open(address);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_POINT_BUTTON_WEBSHOP, { path });
    } catch (error) {
      AppLogger.error('Error opening web shop:', error);
    }
  };

  return (
    <PointColorButton containerStyle={[containerStyle, styles.floating]} onPress={openWebShop}>
      <Text style={tavioTypography.BodyM14}>{t('SPIN_POINT_RECHARGE_CTA')}</Text>
    </PointColorButton>
  );
}

const styles = StyleSheet.create({ floating: { position: 'absolute' } });
