import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import {
  InlineErrorOccurredView,
  Section,
  TabErrorOccurredView,
} from '@/design-system/components/failure';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useArtistStore } from '@/stores';
import { ShopProducts } from './ShopProducts';
import { ShopSkeleton } from './ShopSkeleton';
import { useShopMaintenance } from './useShopMaintenance';

/** The card packs that the selected artist sells. */
export default function ShopScreen({ navigation, route }: MainScreenProps<'Shop'>) {
  const { t } = useTranslation();
  const artistId = useArtistStore(({ selectedArtistName }) => selectedArtistName);
  const { onMaintenance, checkIsMaintenance } = useShopMaintenance();
  useEffect(() => {
    if (artistId) logEvent(ANALYTICS_EVENT_KEY.VIEW_SHOP);
  }, [artistId]);

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE_VUNO}
        title="Shop"
        onLeftClick={navigation.goBack}
      />
      {onMaintenance ? (
        <InlineErrorOccurredView
          loadedFailedTitle={t('ERROR_SYSTEM_MAINTENANCE_TITLE')}
          loadedFailedDescription={t('ERROR_SYSTEM_MAINTENANCE_DESC')}
          retryButtonText={t('ERROR_SYSTEM_MAINTENANCE_RETRY')}
          onRefresh={() => void checkIsMaintenance()}
        />
      ) : (
        <Section
          waiting={<ShopSkeleton />}
          failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
        >
          <ShopProducts
            navigation={navigation}
            route={route}
            isOpen={onMaintenance === false}
            checkIsMaintenance={checkIsMaintenance}
          />
        </Section>
      )}
    </SafeAreaView>
  );
}
