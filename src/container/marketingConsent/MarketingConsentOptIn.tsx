import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getLanguageHeader } from '@/core/api';
import { TavioCTA, TavioOneButtonModal } from '@/design-system/components';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { WebPage } from '@/platform/webPage';
import { consentContent } from './consentContent';
import { useMarketingConsentOptInViewModel } from './useMarketingConsentOptInViewModel';

/** Asks whether the user wants news and offers, with what is in it for them. */
export default function MarketingConsentOptIn(props: MainScreenProps<'MarketingConsentOptIn'>) {
  const { t } = useTranslation();
  const prompt = useMarketingConsentOptInViewModel(props);
  const { title, description, boxes = [], picture } = consentContent[props.route.params.from];

  return (
    <View style={styles.page}>
      <SafeAreaView style={SCREEN_STYLE.container}>
        <Pressable role="button" hitSlop={8} onPress={prompt.onLaterButton} style={styles.close}>
          <Text style={styles.closeText}>{t('OPTIN_AFTERVOTE_CLOSE')}</Text>
        </Pressable>
        <ScrollView contentContainerStyle={styles.content}>
          <Text role="heading" style={styles.title}>
            {t(title)}
          </Text>
          {description && <Text style={styles.description}>{t(description)}</Text>}
          {boxes.map(([name, text]) => (
            <View key={name} style={styles.box}>
              <Text style={tavioTypography.SubtitleSB16}>{t(name)}</Text>
              <Text style={styles.boxText}>{t(text)}</Text>
            </View>
          ))}
          {picture && (
            <Image
              source={picture.source}
              contentFit="contain"
              accessibilityLabel=""
              style={[styles.picture, { aspectRatio: picture.aspectRatio }]}
            />
          )}
        </ScrollView>
        <Pressable
          role="button"
          hitSlop={8}
          onPress={prompt.onClickMarketingPolicy}
          style={styles.policy}
        >
          <Text style={styles.policyText}>{t('OPTIN_BTN_MARKETING')}</Text>
        </Pressable>
        <TavioCTA
          buttonText={t('OPTIN_CTA')}
          onPress={() => void prompt.optinCTA()}
          containerStyle={styles.footer}
          buttonStyle={styles.button}
        />
      </SafeAreaView>
      {prompt.modalVisible && (
        <TavioOneButtonModal
          content={() => <WebPage url={prompt.policyUrl} headers={getLanguageHeader()} />}
          footerButtonText={t('MODAL_POLICY_CTA')}
          buttonTextColor={tavioColors.Violet300}
          onFooterbButtonPress={() => prompt.setModalVisible(false)}
          containerStyle={styles.modal}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tavioColors.Mono900 },
  close: { alignSelf: 'flex-end', paddingHorizontal: 20, paddingVertical: 14 },
  closeText: { ...tavioTypography.BodyM14, color: tavioColors.Mono400 },
  content: { gap: 8, paddingHorizontal: 24, paddingBottom: 24 },
  title: { ...tavioTypography.LargetitleSB24, marginTop: 24, marginBottom: 24 },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono300 },
  box: {
    gap: 2,
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono800,
  },
  boxText: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
  picture: { alignSelf: 'center', width: '100%', maxWidth: 375 },
  policy: { alignSelf: 'center', paddingVertical: 12 },
  policyText: {
    ...tavioTypography.CaptionR12,
    color: tavioColors.Mono400,
    textDecorationLine: 'underline',
  },
  footer: { paddingHorizontal: 24, paddingBottom: 24 },
  button: { width: 'auto' },
  modal: {
    width: '100%',
    maxWidth: 398,
    height: 545,
    maxHeight: '90%',
    alignSelf: 'center',
    paddingTop: 0,
  },
});
