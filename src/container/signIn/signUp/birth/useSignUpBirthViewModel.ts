import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { SignUpScreenProps } from '@/navigation/signIn/params';
import { birthDateOf, isOldEnough, toFieldText } from './birthDate';

export interface FieldChange {
  text: string;
  setText: (text: string) => void;
  minNumber?: number;
  maxNumber?: number;
}

export function useSignUpBirthViewModel(navigation: SignUpScreenProps<'Birth'>['navigation']) {
  const [year, setYear] = useState('');
  const [month, setMonth] = useState('');
  const [date, setDate] = useState('');
  const birth = birthDateOf({ year, month, date });
  const birthIsValid = birth !== undefined;
  const complete = birthIsValid && isOldEnough(birth);

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_BIRTH), []);
  useEffect(() => {
    if (complete) Keyboard.dismiss();
  }, [complete]);

  return {
    complete,
    birthIsValid,
    year,
    setYear,
    month,
    setMonth,
    date,
    setDate,
    handleChangeText: ({ text, setText, minNumber, maxNumber }: FieldChange) =>
      setText(toFieldText(text, minNumber, maxNumber)),
    handleNextClick: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_BIRTH_CTA);
      if (birth) navigation.navigate('Nickname', { birth });
    },
  };
}
