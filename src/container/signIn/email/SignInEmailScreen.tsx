import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { LinkButton, SolidButton } from '@/design-system/components/buttons';
import { TextField } from '@/design-system/components/input';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { SignInScreenProps } from '@/navigation/signIn/params';
import { AbstractIcon } from './AbstractIcon';
import { useSignInEmailViewModel } from './useSignInEmailViewModel';

export default function SignInEmailScreen({ navigation }: SignInScreenProps<'SignInEmailScreen'>) {
  const { t } = useTranslation();
  const screen = useSignInEmailViewModel(navigation);

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={screen.handleBackClick} />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View>
          <VerticalSpacer size={24} />
          <Text role="heading" style={styles.title}>
            {t('SIGN_IN_EMAIL_TITLE')}
          </Text>
          <VerticalSpacer size={24} />
          <Text style={styles.label}>{t('SIGN_IN_EMAIL_INPUT_LABEL')}</Text>
          <VerticalSpacer size={20} />
          <TextField
            value={screen.email}
            onChangeText={screen.handleEmailInputChange}
            onResetButtonClick={screen.handleResetClick}
            placeholder={t('SIGN_IN_EMAIL_INPUT_PLACEHOLDER')}
            keyboardType="email-address"
            autoComplete="email"
            autoCorrect={false}
            containerStyle={styles.field}
          />
          <VerticalSpacer size={24} />
          <View style={styles.button}>
            <SolidButton
              text={t('NEXT')}
              disabled={!screen.emailRegex.test(screen.email)}
              onPress={screen.handleNextButton}
            />
          </View>
        </View>
        <View>
          <View style={styles.divider}>
            <View style={styles.line} />
            <Text style={styles.or}>OR</Text>
            <View style={styles.line} />
          </View>
          <VerticalSpacer size={24} />
          <View style={styles.otherLogin}>
            <Text style={styles.loginWith}>Login with</Text>
            <LinkButton
              text="Abstract"
              color="Secondary"
              leftIcon={AbstractIcon}
              onPress={screen.handleAbstractClick}
            />
          </View>
          <VerticalSpacer size={40} />
        </View>
      </ScrollView>
      {screen.isLoading && <TavioLoading />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  title: { ...tavioTypography.LargetitleSB24, marginHorizontal: 20 },
  label: { ...tavioTypography.BodyR14, marginHorizontal: 20, color: tavioColors.Mono500 },
  field: { marginHorizontal: 16 },
  button: { flexDirection: 'row', marginHorizontal: 16, marginVertical: 12 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 16, marginHorizontal: 16 },
  line: { flex: 1, height: 1, backgroundColor: tavioColors.Mono600 },
  or: { ...tavioTypography.BodyM14, color: tavioColors.Mono600 },
  otherLogin: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  loginWith: { ...tavioTypography.BodyR14, color: tavioColors.Mono500 },
});
