/*
 * Turns an onboarding key into the texts, picture and handlers of its page. The entry in
 * onboardings names the storage key and the target screen, and the artist's category chooses
 * between the A and B variants. Both ways forward open the same target with the same parameters.
 */
import {
  CommonActions,
  StackActions,
  useNavigation,
  type NavigationProp,
} from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ASYNC_STORAGE_BOOLEAN, setLocalAsyncStorageData } from '@/core/storage';
import type { MainStackParamList } from '@/navigation/main/params';
import { useArtistCategory } from '@/stores';
import { onboardings } from './onboardings';

type Params = MainStackParamList['SingleViewOnboardingScreen'];

interface OnboardingOptions {
  onboardingKey: Params['key'];
  /** For the page that is introduced. */
  navigationParams: Params['navigationParams'];
}

export function useOnboarding({ onboardingKey, navigationParams }: OnboardingOptions) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const category = useArtistCategory();
  const { showKey, title, description, image, target } = onboardings[onboardingKey];

  return {
    title: t(title),
    description: t(description[category]),
    image: image[category],
    ctaButtonText: t('SPIN_ONBOARDING_CTA'),
    // The introduction stays in the stack, so going back from the target returns to it.
    onCtaClick: () => navigation.dispatch(CommonActions.navigate(target, navigationParams)),
    onDoNotShowClick: async () => {
      // Awaited, so that the answer is stored before the target opens; useOpenIntroduced looks for
      // exactly this value.
      await setLocalAsyncStorageData(showKey, ASYNC_STORAGE_BOOLEAN.FALSE);
      // Takes the introduction out of the stack, so that going back doesn't lead to a page the fan
      // has just dismissed.
      navigation.dispatch(StackActions.replace(target, navigationParams));
    },
    onBackButtonClick: navigation.goBack,
    onOnboardingView: () =>
      logEvent(ANALYTICS_EVENT_KEY.VIEW_ONBOARDING, { page: onboardingKey.toLowerCase() }),
  };
}
