/*
 * Collects the details of a report and hands them to the caller when the button is pressed. The
 * text lives in local state, which feeds the field, the counter under it and the check that
 * enables the button. Unmounting the component drops what was typed.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, Text, TextInput, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { useBlurWithKeyboard } from '@/design-system/components/input';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { ReportHeading } from './ReportHeading';

/**
 * Serves as the field's limit and as the right side of the counter, so the two can't drift apart:
 * after "spam" it reads 4/100.
 */
const MAX_LENGTH = 100;

interface ReportInputProps {
  title: string;
  /** Gets the text as it was typed. */
  onReport: (details: string) => void;
}

/** Where fans say what is wrong in their own words. */
export function ReportInput({ title, onReport }: ReportInputProps) {
  const { t } = useTranslation();
  const input = useBlurWithKeyboard();
  // Spaces count towards the length but don't enable the button: three of them show 3/100 and it
  // stays disabled.
  const [details, setDetails] = useState('');

  return (
    <View>
      <ReportHeading title={title} description={t('MIMORA_REPORT_CAUSE_DESC')} />
      <TextInput
        ref={input}
        multiline
        value={details}
        onChangeText={setDetails}
        maxLength={MAX_LENGTH}
        placeholder={t('MIMORA_REPORT_CAUSE_HINT')}
        placeholderTextColor={tavioColors.Mono500}
        selectionColor={tavioColors.Violet400}
        cursorColor={tavioColors.Violet400}
        textAlignVertical="top"
        style={styles.input}
      />
      <Text style={styles.length}>{`${details.length}/${MAX_LENGTH}`}</Text>
      <View style={styles.button}>
        <SolidButton
          text={t('MIMORA_REPORT_CAUSE_CTA')}
          disabled={details.trim() === ''}
          onPress={() => {
            // The keyboard goes first, so that it isn't left open under whatever onReport brings
            // up.
            Keyboard.dismiss();
            onReport(details);
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  input: {
    ...tavioTypography.BodyR14,
    height: 120,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono700,
  },
  length: {
    ...tavioTypography.CaptionR12,
    color: tavioColors.Mono400,
    marginTop: 8,
    textAlign: 'right',
  },
  button: { flexDirection: 'row', marginTop: 20 },
});
