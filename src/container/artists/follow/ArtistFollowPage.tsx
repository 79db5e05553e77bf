import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TavioCTA } from '@/design-system/components';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { colors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { WelcomeVosselDropModal } from '../welcome/WelcomeVosselDropModal';
import { ArtistFollowList } from './ArtistFollowList';
import { UnfollowDialog } from './UnfollowDialog';
import { useArtistFollowPageViewModel } from './useArtistFollowPageViewModel';
import { useUnfollowConfirmation } from './useUnfollowConfirmation';

/** Where a signed-in user changes whom they follow. */
export default function ArtistFollowPage({ navigation, route }: MainScreenProps<'ArtistFollow'>) {
  const { t } = useTranslation();
  const { from } = route.params;
  const page = useArtistFollowPageViewModel(navigation, from);
  const confirmation = useUnfollowConfirmation(from, page.onUnfollowConfirm);

  return (
    <View style={styles.page}>
      <SafeAreaView style={SCREEN_STYLE.container} edges={['top', 'bottom']}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={page.onBackPressed} />
        <ScrollView contentContainerStyle={styles.content}>
          <ArtistFollowList
            {...page.artists}
            onArtistPress={({ name }) =>
              page.artists.artistFollowStatus.includes(name)
                ? confirmation.ask(name, name)
                : page.onFollowPress(name)
            }
          />
        </ScrollView>
        <TavioCTA
          buttonText={t('MODAL_FOLLOW_CTA')}
          onPress={page.onConfirmPress}
          containerStyle={styles.footer}
          buttonStyle={styles.confirm}
        />
      </SafeAreaView>
      {page.isRefreshing && <TavioLoading />}
      {confirmation.isOpen && <UnfollowDialog {...confirmation} />}
      {page.receivedWelcomeVosselList.length > 0 && (
        <WelcomeVosselDropModal
          mintData={page.receivedWelcomeVosselList}
          onPress={page.onWelcomeVosselDropModalCTAPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.mono900 },
  content: { paddingTop: 58, paddingHorizontal: 18, paddingBottom: 24 },
  footer: { paddingHorizontal: 24, paddingBottom: 32 },
  confirm: { width: 'auto' },
});
