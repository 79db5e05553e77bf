import { useRef, type Ref } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { colors, tavioTypography, typography } from '@/design-system/tokens';
import type { useSignUpBirthViewModel } from './useSignUpBirthViewModel';

type BirthCheckerProps = Omit<ReturnType<typeof useSignUpBirthViewModel>, 'handleNextClick'>;

/** Year, month and day as two digits each. A full field hands the focus on. */
export function BirthChecker({
  complete,
  birthIsValid,
  year,
  setYear,
  month,
  setMonth,
  date,
  setDate,
  handleChangeText,
}: BirthCheckerProps) {
  const monthInput = useRef<TextInput>(null);
  const dateInput = useRef<TextInput>(null);
  const border = complete ? colors.green500 : birthIsValid ? colors.red400 : colors.mono600;

  return (
    <View style={[styles.box, { borderColor: border }]}>
      <Field
        placeholder="YY"
        value={year}
        autoFocus
        onChangeText={(text) => {
          handleChangeText({ text, setText: setYear, minNumber: 0 });
          if (text.length === 2) monthInput.current?.focus();
        }}
      />
      <Text style={styles.slash}>/</Text>
      <Field
        ref={monthInput}
        placeholder="MM"
        value={month}
        onChangeText={(text) => {
          handleChangeText({ text, setText: setMonth, minNumber: 0, maxNumber: 12 });
          if (text.length === 2) dateInput.current?.focus();
        }}
      />
      <Text style={styles.slash}>/</Text>
      <Field
        ref={dateInput}
        placeholder="DD"
        value={date}
        onChangeText={(text) =>
          handleChangeText({ text, setText: setDate, minNumber: 0, maxNumber: 31 })
        }
      />
    </View>
  );
}

interface FieldProps {
  ref?: Ref<TextInput>;
  placeholder: string;
  value: string;
  autoFocus?: boolean;
  onChangeText: (text: string) => void;
}

const Field = (props: FieldProps) => (
  <TextInput
    {...props}
    aria-label={props.placeholder}
    keyboardType="numeric"
    maxLength={2}
    placeholderTextColor={colors.mono600}
    selectionColor={colors.violet500}
    style={styles.field}
  />
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 14,
    width: 224,
    height: 52,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: colors.mono750,
  },
  slash: { ...typography.subtitle_1, color: colors.mono500 },
  field: {
    ...typography.paragraph_1,
    minWidth: 2 * tavioTypography.BodyR16.fontSize,
    width: 2 * tavioTypography.BodyR16.fontSize,
    height: '100%',
    padding: 0,
    textAlign: 'center',
  },
});
