import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TextField, type TextFieldProps } from '@/design-system/components/input';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { useKeyboardVisible } from '@/design-system/hooks/useKeyboardVisible';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { sanitizeNicknameInput } from '@/utils/sanitizeNicknameInput';
import type { Example } from './example';

interface FieldProps extends Omit<TextFieldProps, 'value' | 'onChangeText'> {
  text?: string;
}

function Field({ text = '', ...props }: FieldProps) {
  const [value, setValue] = useState(text);
  const [handedOn, setHandedOn] = useState<string>();
  return (
    <View style={styles.column}>
      <TextField
        {...props}
        value={value}
        onChangeText={(next) => {
          setHandedOn(next);
          setValue(next);
        }}
      />
      {handedOn !== undefined && <Text style={styles.note}>{`Handed on: ${handedOn}`}</Text>}
    </View>
  );
}

const onResetButtonClick = () => {};

function Measures() {
  const { width, height } = useScreenDimensions();
  const isKeyboardVisible = useKeyboardVisible();
  return (
    <KeyboardAvoidingContainer style={styles.column} keyboardVerticalAndroidOffset={0}>
      <Field placeholder="Write a comment" />
      <Text style={styles.note}>
        {`Keyboard: ${isKeyboardVisible ? 'up' : 'down'}. Screen: ${width} by ${height}`}
      </Text>
    </KeyboardAvoidingContainer>
  );
}

export const examples: Example[] = [
  {
    title: 'With a reset button',
    Example: () => (
      <Field
        placeholder="name@example.com"
        keyboardType="email-address"
        onResetButtonClick={onResetButtonClick}
      />
    ),
  },
  {
    title: 'With border and counter',
    Example: () => (
      <Field
        placeholder="Nickname"
        text="moonriver"
        maxLength={15}
        hasBorder
        showTextLength
        onResetButtonClick={onResetButtonClick}
      />
    ),
  },
  {
    title: 'Error',
    Example: () => (
      <Field
        placeholder="Nickname"
        text="moonriver"
        maxLength={15}
        hasBorder
        isError
        showTextLength
      />
    ),
  },
  {
    title: 'Error without border',
    Example: () => <Field placeholder="Nickname" text="moonriver" isError />,
  },
  {
    title: 'Only some characters',
    Example: () => (
      <Field
        placeholder="Letters and digits"
        maxLength={15}
        hasBorder
        showTextLength
        filter={sanitizeNicknameInput}
      />
    ),
  },
  { title: 'Above the keyboard', Example: Measures },
];

const styles = StyleSheet.create({
  column: { gap: 8 },
  note: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
