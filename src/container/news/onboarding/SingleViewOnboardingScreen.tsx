/*
 * Draws the introduction of one feature from what useOnboarding returns for the key in the route.
 * The screen decides nothing itself: its three buttons call the hook's handlers, which go back, go
 * on, or go on and remember that the page is no longer wanted. The view is logged through the
 * focus effect.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton, TextButton } from '@/design-system/components/buttons';
import { BalancedText } from '@/design-system/components/texts';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useOnboarding } from './useOnboarding';

/** Introduces a feature before its first use, and leads on into it. */
export default function SingleViewOnboardingScreen({
  route: { params },
}: MainScreenProps<'SingleViewOnboardingScreen'>) {
  const { t } = useTranslation();
  // The key picks the texts, the picture and the target; navigationParams are only handed on to
  // that target.
  const { key: onboardingKey, navigationParams } = params;
  const page = useOnboarding({ onboardingKey, navigationParams });
  useFocusEffect(page.onOnboardingView);

  // Of the three ways out, just DONT_SHOW_AGAIN stores something. After the back button or the
  // button in the footer, the introduction appears again next time.
  return (
    <SafeAreaView edges={['top', 'bottom']} style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TEXT_BUTTON}
        onLeftClick={page.onBackButtonClick}
        TextButton={
          <TextButton
            text={t('DONT_SHOW_AGAIN')}
            color="Assistive"
            onPress={() => void page.onDoNotShowClick()}
          />
        }
      />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Text role="heading" style={styles.title}>
          {page.title}
        </Text>
        <BalancedText style={styles.description}>{page.description}</BalancedText>
        <View style={styles.gap} />
        <Image source={page.image} alt="" resizeMode="contain" style={styles.image} />
        <View style={styles.gap} />
      </ScrollView>
      <View style={styles.footer}>
        <SolidButton text={page.ctaButtonText} onPress={page.onCtaClick} />
      </View>
    </SafeAreaView>
  );
}

/**
 * Both gaps grow alike, which centres the picture in the height that is left: 200 spare points
 * give 100 to each. On a short screen they stop at 40 and the page scrolls. The picture is a
 * square as wide as the page up to 375, so 360 by 360 on a page of 360.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 16 },
  title: { ...tavioTypography.LargetitleSB24, marginHorizontal: 40, textAlign: 'center' },
  description: {
    ...tavioTypography.BodyR14,
    marginTop: 12,
    marginHorizontal: 40,
    textAlign: 'center',
    color: tavioColors.Mono400,
  },
  gap: { flexGrow: 1, minHeight: 40 },
  image: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 375,
    height: 'auto',
    maxHeight: 375,
    aspectRatio: 1,
  },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
