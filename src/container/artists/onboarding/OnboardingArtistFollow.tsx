import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TavioCTA, TavioTwoButtonModal } from '@/design-system/components';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { colors } from '@/design-system/tokens';
import { ArtistFollowList } from '../follow/ArtistFollowList';
import { ConfirmUnfollowContent } from '../follow/ConfirmUnfollowContent';
import { useUnfollowConfirmation } from '../follow/useUnfollowConfirmation';
import { WelcomeVosselDropModal } from '../welcome/WelcomeVosselDropModal';
import { ROUTE, useOnboardingArtistFollowViewModel } from './useOnboardingArtistFollowViewModel';

/** A new user follows their first artists, and the cards that greet them arrive. */
export function OnboardingArtistFollow() {
  const { t } = useTranslation();
  const screen = useOnboardingArtistFollowViewModel();
  const confirmation = useUnfollowConfirmation(ROUTE, screen.onUnfollowConfirm);
  const followsNobody = screen.artists.artistFollowStatus.length === 0;

  return (
    <View style={styles.page}>
      <SafeAreaView style={SCREEN_STYLE.container} edges={['bottom']}>
        <ScrollView contentContainerStyle={styles.content}>
          <ArtistFollowList
            {...screen.artists}
            onArtistPress={({ name }, position) =>
              screen.artists.artistFollowStatus.includes(name)
                ? confirmation.ask(name, position)
                : screen.onFollowPress(name)
            }
          />
        </ScrollView>
        <TavioCTA
          buttonText={t('ARTIST_FOLLOW_GETVOSSEL')}
          disabled={followsNobody}
          onPress={screen.onGetWelcomeVosselButtonPress}
          containerStyle={styles.footer}
          buttonStyle={styles.button}
        />
      </SafeAreaView>
      {screen.isRefreshing && <TavioLoading />}
      {confirmation.isOpen && (
        <TavioTwoButtonModal
          content={() => <ConfirmUnfollowContent />}
          footerLeftButton={{
            buttonText: t('MODAL_UNFOLLOW_BTN_CONTINUE'),
            buttonTextColor: colors.mono400,
            onPress: confirmation.onContinuePress,
          }}
          footerRightButton={{
            buttonText: t('MODAL_UNFOLLOW_BTN_UNFOLLOW'),
            buttonTextColor: colors.violet300,
            onPress: confirmation.onUnfollowPress,
          }}
        />
      )}
      {screen.receivedWelcomeVosselList.length > 0 && (
        <WelcomeVosselDropModal
          mintData={screen.receivedWelcomeVosselList}
          onPress={screen.onWelcomeVosselDropModalCTAPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.mono900 },
  content: { paddingTop: 108, paddingHorizontal: 18, paddingBottom: 24 },
  footer: { paddingHorizontal: 18, paddingBottom: 32 },
  button: { width: 'auto' },
});
