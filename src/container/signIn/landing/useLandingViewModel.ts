import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useAuth } from '@/data/session';
import type { SignInScreenProps } from '@/navigation/signIn/params';
import type { OnBoardingAsset } from './onBoardingAssetList';

export function useLandingViewModel(navigation: SignInScreenProps<'LandingScreen'>['navigation']) {
  const { logout, mayStillBeSignedIn } = useAuth();
  const [step, setStep] = useState(0);
  const flatListRef = useRef<FlatList<OnBoardingAsset>>(null);

  useEffect(() => {
    logEvent(ANALYTICS_EVENT_KEY.VIEW_ONBOARDING);
    // Clears what an earlier sign-in left behind.
    if (!mayStillBeSignedIn()) logout();
    // Once for each time that somebody arrives here.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const emailSignIn = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ONBOARDING_CTA);
    navigation.navigate('SignInEmailScreen');
  };

  return { step, setStep, flatListRef, emailSignIn };
}
