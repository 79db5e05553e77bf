import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { HostConfig } from '@/core/config';
import { AppLogger } from '@/core/logger';
import { useReachability } from '@/core/reachability';
import { useAuth } from '@/data/session';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { SignInScreenProps } from '@/navigation/signIn/params';
import { login } from '@/platform/login';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';

const emailRegex = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export function useSignInEmailViewModel(
  navigation: SignInScreenProps<'SignInEmailScreen'>['navigation'],
) {
  const { t } = useTranslation();
  const { signIn } = useAuth();
  const showToast = useToastStore((toast) => toast.showToast);
  const isConnected = useReachability();
  const [email, setEmail] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const ifStillHere = useIfStillHere();

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_LAUNCH_SCREEN), []);

  const inform = (message: string) => showToast({ type: ToastStatus.INFO, message });

  // A second code would make the first one, which may just be arriving, useless.
  const [, sendCode] = useOneAtATime(async () => {
    try {
      await login.sendCode(email);
      ifStillHere(() => navigation.navigate('SignInCodeScreen', { email }));
    } catch (failure) {
      AppLogger.error('The login code was not sent', failure);
      inform(t('SIGN_IN_EMAIL_FAIL_TOAST'));
    }
  });

  const handleNextButton = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LAUNCH_SCREEN_CTA);
    Keyboard.dismiss();
    if (!isConnected) return inform(t('CONTENTS_LOAD_FAILED_DESC'));
    void sendCode();
  };

  const handleAbstractClick = async () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LAUNCH_SCREEN_ABSTRACT_CTA);
    try {
      const user = await login.crossAppLogin(HostConfig.ABSTRACT_APP_ID);
      if (!user) return inform(t('VOSSEL_SEND_FAIL_DESCRIPTION'));
      setIsLoading(true);
      await signIn();
    } catch (failure) {
      AppLogger.error('The login through the outside wallet failed', failure);
    } finally {
      setIsLoading(false);
    }
  };

  return {
    isLoading,
    email,
    emailRegex,
    handleBackClick: () => navigation.goBack(),
    handleResetClick: () => setEmail(''),
    handleEmailInputChange: setEmail,
    handleNextButton,
    handleAbstractClick,
  };
}
