import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AuthStore } from '@/core/session';
import { useAuth } from '@/data/session';
import type { SignInScreenProps } from '@/navigation/signIn/params';
import { reachability } from '@/platform/reachability';
import { shell } from '@/platform/shell';
import type { OnBoardingAsset } from './onBoardingAssetList';

const FIRST_PAUSE_MS = 5000;

export function useLandingViewModel(navigation: SignInScreenProps<'LandingScreen'>['navigation']) {
  const { check, leaveEndedSession, mayStillBeSignedIn } = useAuth();
  const [step, setStep] = useState(0);
  const flatListRef = useRef<FlatList<OnBoardingAsset>>(null);

  useEffect(() => {
    logEvent(ANALYTICS_EVENT_KEY.VIEW_ONBOARDING);
    if (!mayStillBeSignedIn()) return void leaveEndedSession();
    // Nobody has answered yet who the user is. They need not open the app again to get back in.
    const askAgain = () => {
      if (navigation.isFocused() && reachability.isConnected()) void check();
    };
    // Less and less often: a server that is too busy for them is not to be kept busy.
    let timer: ReturnType<typeof setTimeout>;
    const askAfter = (pauseMs: number) => {
      timer = setTimeout(() => {
        if (!mayStillBeSignedIn()) return;
        // An answer that is late is still welcome.
        if (!AuthStore.getState().isSigningIn) askAgain();
        askAfter(pauseMs * 2);
      }, pauseMs);
    };
    askAfter(FIRST_PAUSE_MS);
    let wasConnected = reachability.isConnected();
    const removals = [
      // Phones also tell of changes within a connection.
      reachability.onChange(() => {
        if (!wasConnected) askAgain();
        wasConnected = reachability.isConnected();
      }),
      shell.onAppState((state) => state === 'active' && askAgain()),
      () => clearTimeout(timer),
    ];
    return () => removals.forEach((remove) => remove());
    // Once for each time that somebody arrives here.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const emailSignIn = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ONBOARDING_CTA);
    navigation.navigate('SignInEmailScreen');
  };

  return { step, setStep, flatListRef, emailSignIn };
}
