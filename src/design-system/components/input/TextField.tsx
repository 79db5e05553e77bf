import { useEffect, useState, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  View,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { composition, leavesFocus } from '@/platform/keyboard';
import { ResetIcon } from '../../icons';
import { tavioColors, tavioTypography } from '../../tokens';
import { cutText } from './cutText';
import { useBlurWithKeyboard } from './useBlurWithKeyboard';

export interface TextFieldProps {
  value: string;
  /** Gets every new text, already cut to `maxLength`. */
  onChangeText: (text: string) => void;
  /** What the field keeps of a text. */
  filter?: (text: string) => string;
  /** Shows a button that empties the field, and is called after it has. */
  onResetButtonClick?: () => void;
  placeholder?: string;
  leftIcon?: ReactElement;
  autoFocus?: boolean;
  keyboardType?: KeyboardTypeOptions;
  /** Off for names and addresses. */
  autoCorrect?: boolean;
  /** What the phone may offer to fill in. */
  autoComplete?: TextInputProps['autoComplete'];
  showTextLength?: boolean;
  maxLength?: number;
  /** Shows on the border, so only together with `hasBorder`. */
  isError?: boolean;
  hasBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One line of text in a box. */
export function TextField({
  value,
  onChangeText,
  filter,
  onResetButtonClick,
  placeholder = '',
  leftIcon,
  autoFocus = false,
  keyboardType = 'default',
  autoCorrect = true,
  autoComplete,
  showTextLength = false,
  maxLength = 1000,
  isError = false,
  hasBorder = false,
  containerStyle,
}: TextFieldProps) {
  const { t } = useTranslation();
  const input = useBlurWithKeyboard();
  const [isFocused, setIsFocused] = useState(false);
  /** What is being composed. Filtered on the way, it would start anew with each key. */
  const [draft, setDraft] = useState<string>();
  const ground = isFocused ? tavioColors.Mono700 : tavioColors.Mono750;

  useEffect(() => composition.onComposed(() => setDraft(undefined)), []);

  return (
    <View
      style={[
        styles.box,
        { backgroundColor: ground },
        hasBorder && { borderWidth: 1, borderColor: isError ? tavioColors.Red400 : ground },
        containerStyle,
      ]}
    >
      {leftIcon}
      <TextInput
        ref={input}
        value={draft ?? value}
        placeholder={placeholder}
        placeholderTextColor={tavioColors.Mono500}
        selectionColor={tavioColors.Violet400}
        cursorColor={tavioColors.Violet400}
        autoFocus={autoFocus}
        autoCapitalize="none"
        autoCorrect={autoCorrect}
        autoComplete={autoComplete}
        keyboardType={keyboardType}
        onChangeText={(text) => {
          const cut = cutText(text, maxLength);
          setDraft(filter && composition.isComposing(text) ? text : undefined);
          onChangeText(filter ? filter(cut) : cut);
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={() => {
          setIsFocused(false);
          setDraft(undefined);
        }}
        style={styles.input}
      />
      {onResetButtonClick && value !== '' && (
        <Pressable
          {...leavesFocus}
          role="button"
          aria-label={t('BTN_SEC')}
          hitSlop={2}
          onPress={() => {
            setDraft(undefined);
            onChangeText('');
            onResetButtonClick();
          }}
        >
          <ResetIcon width={24} color={tavioColors.Mono600} />
        </Pressable>
      )}
      {showTextLength && <Text style={styles.length}>{`${value.length}/${maxLength}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 56,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
  input: {
    ...tavioTypography.BodyR16,
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingVertical: 0,
    textAlignVertical: 'center',
    color: tavioColors.Mono400,
  },
  length: {
    ...tavioTypography.CaptionM12,
    minWidth: 34,
    textAlign: 'right',
    color: tavioColors.Mono500,
  },
});
