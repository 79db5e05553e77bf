import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import type { MainStackParamList } from '@/navigation/main/params';
import { Banner } from './Banner';

/** Leads those who have bought nothing yet to the shop. */
export function FirstPurchaseBanner({ artistId }: { artistId: string }) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  return (
    <Banner
      picture={assets.IMAGE_FIRST_PURCHASE}
      title="FIRST_PURCHASE_TITLE"
      description="FIRST_PURCHASE_DESC"
      onPress={() => {
        // For the artist vellora this gives first-subscribe-vellora.
        const bar_banner_id = `first-subscribe-${artistId}`;
        logEvent(ANALYTICS_EVENT_KEY.CLICK_BAR_BANNER, { artist: artistId, bar_banner_id });
        navigation.navigate('Shop');
      }}
    />
  );
}
