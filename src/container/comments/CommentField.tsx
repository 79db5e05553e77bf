import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import { cutText } from '@/design-system/components/input/cutText';
import { ChatSendIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { leavesFocus } from '@/platform/keyboard';

const MAX_LENGTH = 500;

interface CommentFieldProps extends Pick<TextInputProps, 'placeholder' | 'onFocus' | 'onBlur'> {
  text: string;
  /** Gets every new text as one line, already cut to its greatest length. */
  onChangeText: (text: string) => void;
  /** The border stands out. */
  isActive: boolean;
  /** The button sends, and looks so. */
  canSend: boolean;
  /** By the button or the keyboard's own key. It has to close the keyboard by itself. */
  onSend: () => void;
  /** Stands before the text. */
  left?: ReactNode;
  /** Give it that of `useBlurWithKeyboard`. */
  ref?: Ref<TextInput>;
}

/** Where a fan writes a comment: one line, and the button that sends it. */
export function CommentField({
  text,
  onChangeText,
  isActive,
  canSend,
  onSend,
  left,
  ...input
}: CommentFieldProps) {
  const { t } = useTranslation();
  return (
    <View
      style={[styles.box, { borderColor: isActive ? tavioColors.Mono400 : tavioColors.Mono500 }]}
    >
      {left}
      <TextInput
        {...input}
        value={text}
        placeholderTextColor={tavioColors.Mono400}
        selectionColor={tavioColors.Violet400}
        cursorColor={tavioColors.Violet400}
        returnKeyType="send"
        submitBehavior="submit"
        // What browsers know of it.
        blurOnSubmit={false}
        onChangeText={(next) => onChangeText(cutText(next.replace(/\r?\n|\r/g, ' '), MAX_LENGTH))}
        onSubmitEditing={() => canSend && onSend()}
        style={styles.input}
      />
      <Pressable
        {...leavesFocus}
        role="button"
        aria-label={t('MODAL_SEND_POLICY_CTA')}
        disabled={!canSend}
        hitSlop={6}
        onPress={onSend}
        style={styles.send}
      >
        {({ pressed }) => <ChatSendIcon width={28} color={colourOf(canSend, pressed)} />}
      </Pressable>
    </View>
  );
}

function colourOf(canSend: boolean, isPressed: boolean) {
  if (!canSend) return tavioColors.Mono500;
  return isPressed ? tavioColors.Violet700 : tavioColors.Violet500;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 46,
    paddingLeft: 11,
    paddingRight: 4,
    borderWidth: 1,
    borderRadius: 12,
  },
  input: {
    ...tavioTypography.BodyM14,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    textAlignVertical: 'center',
  },
  send: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});
