import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, type TextInput, type TextInputKeyPressEvent } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { isOutage } from '@/core/api';
import { AppLogger } from '@/core/logger';
import { useAuth } from '@/data/session';
import type { SignInScreenProps } from '@/navigation/signIn/params';
import { login } from '@/platform/login';
import { reachability } from '@/platform/reachability';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { deleteAt, EMPTY_CODE, enterText, isComplete, type Code } from './codeInput';

export function useSignInCodeViewModel({
  navigation,
  route,
}: SignInScreenProps<'SignInCodeScreen'>) {
  const { email } = route.params;
  const { t } = useTranslation();
  const { signIn } = useAuth();
  const showToast = useToastStore((toast) => toast.showToast);
  const [code, setCode] = useState(EMPTY_CODE);
  const inputRefs = useRef<(TextInput | null)[]>([]);
  /** A code serves once. What may be left to do after it is to reach the app's own server. */
  const acceptedCode = useRef('');

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_LOGIN_AUTH, { login_type: 'email' }), []);

  const inform = (message: string) => showToast({ type: ToastStatus.INFO, message });

  const [isLoading, logIn] = useOneAtATime(async (entered: string) => {
    try {
      if (acceptedCode.current !== entered) {
        await login.loginWithCode({ email, code: entered });
        acceptedCode.current = entered;
      }
      await signIn();
    } catch (failure) {
      AppLogger.error('The login code was refused', failure);
      if (isOutage(failure)) return inform(t('CONTENTS_LOAD_FAILED_DESC'));
      setCode(EMPTY_CODE);
      inputRefs.current[0]?.focus();
      inform(t('SIGN_IN_CODE_FAIL_TOAST'));
    }
  });

  const submit = (entered: Code) => {
    if (!isComplete(entered) || isLoading) return;
    Keyboard.dismiss();
    if (!reachability.isConnected()) return inform(t('CONTENTS_LOAD_FAILED_DESC'));
    void logIn(entered.join(''));
  };

  // What could not be sent without a network is sent when there is one.
  const onConnection = useEffectEvent(() => submit(code));
  useEffect(() => reachability.onChange(() => onConnection()), []);

  const apply = (step: ReturnType<typeof enterText>) => {
    if (!step) return;
    setCode(step.code);
    inputRefs.current[step.focus]?.focus();
    submit(step.code);
  };

  return {
    email,
    code,
    inputRefs,
    isLoading,
    handleBackClick: () => navigation.goBack(),
    handleChangeText: (text: string, index: number) => apply(enterText(code, text, index)),
    handleKeyPress: ({ nativeEvent }: TextInputKeyPressEvent, index: number) => {
      if (nativeEvent.key === 'Backspace') apply(deleteAt(code, index));
    },
  };
}
