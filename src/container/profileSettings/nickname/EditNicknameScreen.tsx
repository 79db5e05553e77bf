/*
 * Lays out the page on which the fan types a new nickname: a text field, a line for what is wrong
 * with the input, some notes and a button that sends. It keeps no state of its own. Each keystroke
 * goes to useEditNicknameViewModel, which gives back the text, the message and whether it may be
 * sent. The arrow of the bar also goes through the view model, which may ask first or refuse to
 * leave.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { TextField } from '@/design-system/components/input';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { DotItems } from '@/design-system/components/lists';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { sanitizeNicknameInput } from '@/utils/sanitizeNicknameInput';
import { useEditNicknameViewModel } from './useEditNicknameViewModel';

/**
 * The upper bound is kept here by the field and the lower one, 4, by the view model, so what can
 * be sent is 4 to 15 long.
 */
const MAX_LENGTH = 15;

export default function EditNicknameScreen(props: MainScreenProps<'EditNicknameScreen'>) {
  const { t } = useTranslation();
  const screen = useEditNicknameViewModel(props);
  // With "handled", a tap on a control in the scroll view works at the first touch while the
  // keyboard is open, and a tap beside the controls closes the keyboard. The alert's Text is
  // always there, empty when there is nothing to say, so only its content changes. The footer
  // stands outside the ScrollView, so the button doesn't scroll away with the notes.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={screen.onPressBack} />
      <KeyboardAvoidingContainer keyboardVerticalAndroidOffset={0} style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Text role="heading" style={styles.title}>
            {t('MY_PAGE_NICKNAME_CHANGE_TITLE')}
          </Text>
          <TextField
            value={screen.nickname}
            onChangeText={screen.onChangeText}
            filter={sanitizeNicknameInput}
            onResetButtonClick={() => {}}
            placeholder={t('SIGNIN_NAME_PLACEHOLDER')}
            autoFocus
            autoCorrect={false}
            maxLength={MAX_LENGTH}
            showTextLength
          />
          <Text role="alert" style={styles.message}>
            {screen.message}
          </Text>
          <DotItems
            items={[
              t('MY_PAGE_NICKNAME_CHANGE_DESC1'),
              t('MY_PAGE_NICKNAME_CHANGE_DESC2'),
              t('MY_PAGE_NICKNAME_CHANGE_DESC3'),
            ]}
          />
        </ScrollView>
        <View style={styles.footer}>
          <SolidButton
            text={t('MY_PAGE_NICKNAME_CHANGE_CTA')}
            disabled={!screen.canSend}
            onPress={screen.onPressChange}
          />
        </View>
      </KeyboardAvoidingContainer>
      {screen.isSending && <TavioLoading />}
    </SafeAreaView>
  );
}

/**
 * The message keeps a height of at least 20 even when empty, so a one-line message doesn't push
 * the notes below it down.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 16, paddingVertical: 16 },
  title: { ...tavioTypography.LargetitleSB24, marginBottom: 24, color: tavioColors.Mono100 },
  message: {
    ...tavioTypography.CaptionR12,
    minHeight: 20,
    marginTop: 4,
    marginBottom: 12,
    color: tavioColors.Red400,
  },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
