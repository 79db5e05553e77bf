import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { RichText } from '@/design-system/components/richText';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { SignInScreenProps } from '@/navigation/signIn/params';
import { NumberTextField } from './NumberTextField';
import { useSignInCodeViewModel } from './useSignInCodeViewModel';

export default function SignInCodeScreen(props: SignInScreenProps<'SignInCodeScreen'>) {
  const { t } = useTranslation();
  const { email, code, inputRefs, isLoading, ...handle } = useSignInCodeViewModel(props);

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={handle.handleBackClick} />
      {/* A touch beside the fields puts the keyboard away: the scroll view takes it. */}
      <ScrollView bounces={false} keyboardShouldPersistTaps="never">
        <VerticalSpacer size={24} />
        <Text role="heading" style={styles.title}>
          {t('SIGN_IN_CODE_TITLE')}
        </Text>
        <VerticalSpacer size={24} />
        <RichText
          i18nKey="SIGN_IN_CODE_DESC"
          values={{ email }}
          tags={{ email: <Text style={styles.email} /> }}
          style={styles.description}
        />
        <VerticalSpacer size={32} />
        <View style={styles.code}>
          {code.map((character, index) => (
            <NumberTextField
              key={index}
              ref={(input) => {
                inputRefs.current[index] = input;
              }}
              label={`${t('SIGN_IN_CODE_TITLE')} ${index + 1}/${code.length}`}
              value={character}
              autoFocus={index === 0}
              onChangeText={(text) => handle.handleChangeText(text, index)}
              onKeyPress={(event) => handle.handleKeyPress(event, index)}
            />
          ))}
        </View>
      </ScrollView>
      {isLoading && <TavioLoading />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  title: { ...tavioTypography.LargetitleSB24, marginHorizontal: 20 },
  description: { ...tavioTypography.BodyR14, marginHorizontal: 20, color: tavioColors.Mono500 },
  email: { color: tavioColors.Mono300 },
  code: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginHorizontal: 16 },
});
