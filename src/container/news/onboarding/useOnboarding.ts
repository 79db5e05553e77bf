import {
  CommonActions,
  StackActions,
  useNavigation,
  type NavigationProp,
} from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ASYNC_STORAGE_BOOLEAN, ASYNC_STORAGE_KEY, setLocalAsyncStorageData } from '@/core/storage';
import { assets } from '@/design-system/assets';
import type { MainStackParamList } from '@/navigation/main/params';
import { useArtistCategory } from '@/stores';

/** What is introduced on a page of its own, until the fan asks not to see it again. */
const onboardings = {
  SPIN: {
    showKey: ASYNC_STORAGE_KEY.IsSpinOnboardingShow,
    title: 'SPIN_ONBOARDING_TITLE',
    description: { A: 'SPIN_ONBOARDING_DESC_A', B: 'SPIN_ONBOARDING_DESC_B' },
    image: { A: assets.IMAGE_SPIN_ONBOARDING_A, B: assets.IMAGE_SPIN_ONBOARDING_B },
    target: 'SpinScreen',
  },
  UNIT_GRID: {
    showKey: ASYNC_STORAGE_KEY.IsUnitGridOnboardingShow,
    title: 'UNIT_GRID_ONBOARDING_TITLE',
    description: { A: 'UNIT_GRID_ONBOARDING_DESC', B: 'UNIT_GRID_ONBOARDING_DESC' },
    image: { A: assets.IMAGE_UNIT_GRID_ONBOARDING, B: assets.IMAGE_UNIT_GRID_ONBOARDING },
    target: 'UnitGridScreen',
  },
} as const;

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
    onCtaClick: () => navigation.dispatch(CommonActions.navigate(target, navigationParams)),
    onDoNotShowClick: async () => {
      await setLocalAsyncStorageData(showKey, ASYNC_STORAGE_BOOLEAN.FALSE);
      navigation.dispatch(StackActions.replace(target, navigationParams));
    },
    onBackButtonClick: navigation.goBack,
    onOnboardingView: () =>
      logEvent(ANALYTICS_EVENT_KEY.VIEW_ONBOARDING, { page: onboardingKey.toLowerCase() }),
  };
}
