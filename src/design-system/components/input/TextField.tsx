import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  View,
  type KeyboardTypeOptions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { leavesFocus, onKeyboard } from '@/platform/keyboard';
import { ResetIcon } from '../../icons';
import { tavioColors, tavioTypography } from '../../tokens';
import { cutText } from './cutText';

export interface TextFieldProps {
  value: string;
  /** Gets every new text, already cut to `maxLength`. */
  onChangeText: (text: string) => void;
  /** Shows a button that empties the field, and is called after it has. */
  onResetButtonClick?: () => void;
  placeholder?: string;
  autoFocus?: boolean;
  keyboardType?: KeyboardTypeOptions;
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
  onResetButtonClick,
  placeholder = '',
  autoFocus = false,
  keyboardType = 'default',
  showTextLength = false,
  maxLength = 1000,
  isError = false,
  hasBorder = false,
  containerStyle,
}: TextFieldProps) {
  const { t } = useTranslation();
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const ground = isFocused ? tavioColors.Mono700 : tavioColors.Mono750;

  useEffect(
    () =>
      onKeyboard((isUp) => {
        // The back key closes the keyboard and leaves the focus.
        if (!isUp) input.current?.blur();
      }),
    [],
  );

  return (
    <View
      style={[
        styles.box,
        { backgroundColor: ground },
        hasBorder && { borderWidth: 1, borderColor: isError ? tavioColors.Red400 : ground },
        containerStyle,
      ]}
    >
      <TextInput
        ref={input}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={tavioColors.Mono500}
        selectionColor={tavioColors.Violet400}
        cursorColor={tavioColors.Violet400}
        autoFocus={autoFocus}
        autoCapitalize="none"
        keyboardType={keyboardType}
        onChangeText={(text) => onChangeText(cutText(text, maxLength))}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.input}
      />
      {onResetButtonClick && value !== '' && (
        <Pressable
          {...leavesFocus}
          role="button"
          aria-label={t('BTN_SEC')}
          hitSlop={2}
          onPress={() => {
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
