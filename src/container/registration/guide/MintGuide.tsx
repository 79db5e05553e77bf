/*
 * Shows a picture and a short text before the scanner, with one button that leads there. Opening
 * the screen and pressing the button are both logged. The picture is sized from the screen, and
 * its distance from the text shrinks on low ones. The bar and the button lie outside the scrolling
 * part, so they stay in place however long the text gets.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import { OneButtonFooter } from '@/design-system/components';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { BalancedText } from '@/design-system/components/texts';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';

/** Shows where cards and albums have their codes, before a fan scans the first one. */
export default function MintGuide({ navigation, route }: MainScreenProps<'MintGuide'>) {
  const { t } = useTranslation();
  const { width, height } = useScreenDimensions();
  // The 40 are the content's padding of 20 on either side, so the two must change together. A
  // screen 390 wide gives 350, and from 415 on the side stays at 375.
  const side = Math.min(width - 40, 375);
  // The codes are at the picture's foot, and have to show without scrolling.
  const isLow = height < 720;

  // The empty list ties this to mounting, so turning the screen or changing its size logs no
  // second view.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_QRSCAN_ONBOARDING), []);

  // Replacing takes the guide off the stack, so going back from the scanner doesn't land here
  // again. `from` is handed on unchanged, as the scanner takes the same parameter.
  const openScanner = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_QRSCAN_ONBOARDING_CTA);
    navigation.replace('MintMain', { from: route.params.from });
  };

  // The height keeps the picture's ratio of 375 to 366: a side of 350 gives 341.6. Below a height
  // of 720 the gap above is 16 instead of 68, which moves the picture up by 52; 720 itself still
  // gets the wide gap.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <BalancedText role="heading" style={styles.title}>
          {t('QR_ONBOARDING_TITLE')}
        </BalancedText>
        <BalancedText style={styles.description}>{t('QR_ONBOARDING_DESC')}</BalancedText>
        <Image
          source={assets.IMAGE_MINT_GUIDE_QR_ONBOARDING}
          alt=""
          resizeMode="contain"
          style={{ width: side, height: (side * 366) / 375, marginTop: isLow ? 16 : 68 }}
        />
      </ScrollView>
      <OneButtonFooter
        buttonText={t('QR_ONBOARDING_CTA')}
        onPress={openScanner}
        containerStyle={styles.footer}
      />
    </SafeAreaView>
  );
}

/**
 * The bottom padding keeps the picture clear of the footer when the content is scrolled to its
 * end.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 16, paddingHorizontal: 20, paddingBottom: 24 },
  title: { ...tavioTypography.LargetitleSB24, color: tavioColors.Mono0, textAlign: 'center' },
  description: {
    ...tavioTypography.BodyR14,
    marginTop: 12,
    color: tavioColors.Mono400,
    textAlign: 'center',
  },
  footer: { width: '100%', marginTop: 12 },
});
