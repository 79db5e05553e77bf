import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { SCREEN_STYLE } from '@/design-system/theme';
import { colors, fonts } from '@/design-system/tokens';
import type { SignUpScreenProps } from '@/navigation/signIn/params';
import { SignUpFooter } from '../SignUpFooter';
import { SignUpHeader } from '../SignUpHeader';
import { BirthChecker } from './BirthChecker';
import { useSignUpBirthViewModel } from './useSignUpBirthViewModel';

export default function BirthScreen({ navigation }: SignUpScreenProps<'Birth'>) {
  const { t } = useTranslation();
  const { handleNextClick, ...checker } = useSignUpBirthViewModel(navigation);
  const { complete, birthIsValid } = checker;

  return (
    <SafeAreaView edges={['bottom']} style={SCREEN_STYLE.container}>
      <KeyboardAvoidingContainer customBehavior={{ android: 'padding' }} style={styles.page}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <SignUpHeader title={t('SIGNIN_BIRTH_TITLE')} description={t('SIGNIN_BIRTH_DESC')} />
          <VerticalSpacer size={44} />
          <BirthChecker {...checker} />
          <Text role="alert" style={styles.alert}>
            {birthIsValid && !complete ? t('SIGNIN_BIRTH_ALERT') : ''}
          </Text>
        </ScrollView>
        <SignUpFooter
          text={t('SIGNIN_BIRTH_CTA')}
          isDisabled={!complete}
          onPress={handleNextClick}
        />
      </KeyboardAvoidingContainer>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 24, paddingBottom: 24 },
  alert: {
    minHeight: 40,
    marginTop: 4,
    fontFamily: fonts.pretenRegular400,
    fontSize: 13,
    lineHeight: 20,
    color: colors.red400,
    textAlign: 'center',
  },
});
