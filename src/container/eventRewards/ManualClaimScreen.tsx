/*
 * Hosts the claim page and swaps it for a message once the period for claiming is over.
 * ManualClaim reports that through onTimeout, which sets the one flag kept here. From then on the
 * list is unmounted, and the button of the message leads away from the page.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { refreshCardSummaries } from '@/data/cards';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { InlineErrorOccurredView } from '@/design-system/components/failure';
import { colors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ManualClaim } from './ManualClaim';

/** Where fans ask for the cards that they have earned at events. */
export default function ManualClaimScreen({ navigation }: MainScreenProps<'ManualClaimScreen'>) {
  const { t } = useTranslation();
  // Nothing sets it back to false, so the message stays until the screen is left.
  const [timeoutOccurred, setTimeoutOccurred] = useState(false);

  // Shared by the app bar and the message, whose onRefresh thus leaves and doesn't try again. The
  // card summaries are refreshed first, for the screens that show them.
  const leave = () => {
    refreshCardSummaries();
    navigation.goBack();
  };

  return (
    <SafeAreaView style={styles.page}>
      {timeoutOccurred ? (
        <InlineErrorOccurredView
          loadedFailedTitle={t('CLAIM_EXPIRED_TITLE')}
          loadedFailedDescription={t('CLAIM_EXPIRED_DESC')}
          retryButtonText={t('COLLECT_LIMIT_DIALOG_CONFIRM')}
          onRefresh={leave}
        />
      ) : (
        <>
          <AppBar variant={AppBarVariant.BACK} onLeftClick={leave} onBackKey={navigation.goBack} />
          <ManualClaim onTimeout={() => setTimeoutOccurred(true)} />
        </>
      )}
    </SafeAreaView>
  );
}

// Wide screens show more cards side by side, so the page takes their whole width.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.mono900 } });
