/*
 * Draws the form in which a fan pastes the link of their post on X, with the conditions for the
 * reward below it. It holds no state: the view model supplies the link, the numbers and the press
 * handler, and each edit goes back through setLink. Pressing the button either hands the link in
 * or asks the fan to connect X first; the view model decides which. The results appear as dialogs
 * and toasts, not in this layout.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { TextField } from '@/design-system/components/input';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { Disclaimer } from '@/design-system/components/lists';
import { LoadingPage } from '@/design-system/components/loading';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useTwitterPostVerificationViewModel } from './useTwitterPostVerificationViewModel';

/** Where a fan hands in what they have posted on X about the artist, for points. */
function TwitterPostVerificationScreen({
  navigation,
}: MainScreenProps<'TwitterPostVerificationScreen'>) {
  const { t } = useTranslation();
  // Suspends until the challenge and the connected state are there, so the lines below can use
  // their values without a loading case.
  const page = useTwitterPostVerificationViewModel({ navigation });
  // Two of the texts carry values of the artist's challenge. With a retweetCount of 10 and a
  // rewardAmount of 50, the first gets n = 10 and the third n = 50. Where no challenge matches,
  // both are 0.
  const conditions = [
    t('VERIFY_TWITTER_POST_DISCLAIMER_1', { n: page.retweetCount, artist: `@${page.mentions}` }),
    t('VERIFY_TWITTER_POST_DISCLAIMER_2'),
    t('VERIFY_TWITTER_POST_DISCLAIMER_3', { n: page.rewardAmount }),
    t('VERIFY_TWITTER_POST_DISCLAIMER_4'),
  ];

  // The footer stands beside the ScrollView, not in it, so the button keeps its place while the
  // conditions scroll, and the keyboard container holds both. Taps are persisted as "handled" so
  // that the field's reset button works at the first tap while the keyboard is open. An empty
  // field disables the button, also after the view model has cleared a link that was dealt with.
  // The loading overlay comes last, to lie over the rest.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <KeyboardAvoidingContainer keyboardVerticalAndroidOffset={0} style={styles.page}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <View style={styles.texts}>
            <Text role="heading" style={styles.title}>
              {t('MY_PAGE_TWITTER_POST_VERIFICATION')}
            </Text>
            <Text style={styles.description}>
              {t('VERIFY_TWITTER_POST_DESC', { artist: page.artistId })}
            </Text>
          </View>
          <TextField
            value={page.link}
            onChangeText={page.setLink}
            onResetButtonClick={() => page.setLink('')}
            placeholder={t('VERIFY_TWITTER_POST_INPUT_PLACEHOLDER')}
            keyboardType="url"
            autoCorrect={false}
          />
          <View style={styles.divider} />
          <Disclaimer content={conditions.map((text) => ({ text }))} />
        </ScrollView>
        <View style={styles.footer}>
          <SolidButton
            text={t('VERIFY_TWITTER_POST_CTA')}
            disabled={page.link === ''}
            onPress={page.onPressVerify}
          />
        </View>
      </KeyboardAvoidingContainer>
      {page.isVerifying && <TavioLoading />}
    </SafeAreaView>
  );
}

/**
 * The wrapper shows LoadingPage while the view model's queries suspend.
 */
export default withSuspenseFallback(TwitterPostVerificationScreen, LoadingPage);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 24, paddingHorizontal: 16, paddingVertical: 16 },
  texts: { gap: 8 },
  title: { ...tavioTypography.LargetitleSB24, color: tavioColors.Mono100 },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
  divider: { height: 1, backgroundColor: tavioColors.Mono750 },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
