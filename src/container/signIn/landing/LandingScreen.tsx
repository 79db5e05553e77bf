import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
// Each from its own file: the start carries whatever this screen imports.
import { SolidButton } from '@/design-system/components/buttons/SolidButton';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { SignInScreenProps } from '@/navigation/signIn/params';
import { onBoardingAssetList } from './onBoardingAssetList';
import { SignInIntroduction } from './SignInIntroduction';
import { useLandingViewModel } from './useLandingViewModel';

/** Where everybody arrives who is not signed in. */
export default function LandingScreen({ navigation }: SignInScreenProps<'LandingScreen'>) {
  const { t } = useTranslation();
  const { step, setStep, flatListRef, emailSignIn } = useLandingViewModel(navigation);

  return (
    <SafeAreaView edges={['top', 'bottom']} style={SCREEN_STYLE.container}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <SignInIntroduction step={step} setStep={setStep} flatListRef={flatListRef} />
      </ScrollView>
      <View style={styles.dots}>
        {onBoardingAssetList.map(({ id }, index) => (
          <View key={id} style={[styles.dot, index === step && styles.currentDot]} />
        ))}
      </View>
      <View style={styles.footer}>
        <SolidButton text={t('LANDING_CTA')} onPress={emailSignIn} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 16,
    paddingTop: 16,
    paddingBottom: 24,
    paddingHorizontal: 40,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: tavioColors.Mono650 },
  currentDot: { backgroundColor: tavioColors.Mono100 },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
