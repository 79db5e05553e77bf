/*
 * Collects a fan's entry for one broadcast and hands it to the caller when the submit button is
 * pressed. The typed values and the consent live in separate state here, so consent gates the
 * button but is not part of the entry passed on. One list of fields drives both the inputs and the
 * check for blanks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { TextField, type TextFieldProps } from '@/design-system/components/input';
import type { FormEventEntry } from '@/domain/formEvents';
import { EventHeading } from './EventHeading';
import { PrivacyConsent } from './PrivacyConsent';

interface Field extends Pick<TextFieldProps, 'placeholder' | 'keyboardType' | 'autoComplete'> {
  id: keyof FormEventEntry;
  label: string;
}

const FIELDS: readonly Field[] = [
  { id: 'name', label: '이름', placeholder: '이름 입력', autoComplete: 'name' },
  { id: 'birthDate', label: '생년월일', placeholder: 'YYYYMMDD', keyboardType: 'numeric' },
  {
    id: 'phoneNumber',
    label: '연락처',
    placeholder: '연락처 입력',
    keyboardType: 'phone-pad',
    autoComplete: 'tel',
  },
];
const FANCLUB_FIELD: Field = {
  id: 'fanclubMembershipNumber',
  label: '팬클럽 회원 번호',
  placeholder: '팬클럽 번호 입력',
};

interface FormProps {
  needFanclubMembershipNumber: boolean;
  onPressSubmit: (entry: FormEventEntry) => void;
}

/** Where fans apply. What they type is sent as it is. */
export function Form({ needFanclubMembershipNumber, onPressSubmit }: FormProps) {
  // fanclubMembershipNumber starts out missing rather than empty, so the input falls back to '' to
  // have a string value from the first render.
  const [entry, setEntry] = useState<FormEventEntry>({ name: '', birthDate: '', phoneNumber: '' });
  const [hasConsented, setHasConsented] = useState(false);
  // The button checks this same list, so the membership number is required just when its input is
  // shown: three fields must be filled without it, four with it. A field counts as filled once it
  // holds one character, even a space.
  const fields = needFanclubMembershipNumber ? [...FIELDS, FANCLUB_FIELD] : FIELDS;

  return (
    <>
      {fields.map(({ id, label, ...input }) => (
        <View key={id} style={styles.field}>
          <EventHeading text={label} />
          <TextField
            {...input}
            autoCorrect={false}
            value={entry[id] ?? ''}
            onChangeText={(text) => setEntry((before) => ({ ...before, [id]: text }))}
            onResetButtonClick={() => {}}
            containerStyle={styles.input}
          />
        </View>
      ))}
      <View style={styles.end}>
        <PrivacyConsent
          isGiven={hasConsented}
          onToggle={() => setHasConsented((before) => !before)}
        />
      </View>
      <View style={styles.submit}>
        <SolidButton
          text="신청하기"
          disabled={!hasConsented || fields.some(({ id }) => !entry[id])}
          onPress={() => onPressSubmit(entry)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 24 },
  input: { marginHorizontal: 16 },
  end: { marginVertical: 8 },
  submit: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 16 },
});
