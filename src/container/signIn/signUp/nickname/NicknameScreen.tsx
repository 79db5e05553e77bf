import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TextField } from '@/design-system/components/input';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { useKeyboardVisible } from '@/design-system/hooks/useKeyboardVisible';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { SignUpScreenProps } from '@/navigation/signIn/params';
import { sanitizeNicknameInput } from '@/utils/sanitizeNicknameInput';
import { SignUpFooter } from '../SignUpFooter';
import { AppIcon } from '../SignUpHeader';
import { useNicknameViewModel } from './useNicknameViewModel';

export default function NicknameScreen({ route }: SignUpScreenProps<'Nickname'>) {
  const { t } = useTranslation();
  const screen = useNicknameViewModel(route.params.birth);
  const scroll = useRef<ScrollView>(null);
  const isKeyboardVisible = useKeyboardVisible();

  useEffect(() => {
    // The field and the button stand at the end, where the keyboard would hide them.
    if (isKeyboardVisible) scroll.current?.scrollToEnd();
  }, [isKeyboardVisible]);

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <KeyboardAvoidingContainer customBehavior={{ android: 'padding' }} style={styles.page}>
        <ScrollView
          ref={scroll}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <View>
            <AppIcon />
            <Text role="heading" style={styles.title}>
              {t('SIGNIN_NAME_TITLE')}
            </Text>
            <VerticalSpacer size={16} />
            <Text style={styles.description}>{t('SIGNIN_NAME_DESC')}</Text>
            <VerticalSpacer size={38} />
            <TextField
              value={screen.nickname}
              onChangeText={screen.handleChangeText}
              filter={sanitizeNicknameInput}
              placeholder={t('SIGNIN_NAME_PLACEHOLDER')}
              autoCorrect={false}
              maxLength={15}
              showTextLength
              hasBorder
              isError={screen.isError}
              containerStyle={styles.field}
            />
            {screen.message && (
              <Text role="alert" style={styles.message}>
                {screen.message}
              </Text>
            )}
          </View>
          <View style={styles.footer}>
            <SignUpFooter
              text={t('SIGNIN_NAME_CTA')}
              isDisabled={!screen.isComplete}
              onPress={screen.handleNextClick}
            />
          </View>
        </ScrollView>
      </KeyboardAvoidingContainer>
      {screen.isLoading && <TavioLoading />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  title: { ...tavioTypography.LargetitleSB24, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
  field: { marginHorizontal: 36 },
  message: {
    ...tavioTypography.CaptionR12,
    maxWidth: 343,
    marginTop: 4,
    marginLeft: 52,
    color: tavioColors.Red400,
  },
  footer: { marginTop: 20 },
});
