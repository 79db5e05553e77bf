import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { assets } from '@/design-system/assets';

/** What is introduced on a page of its own, until the fan asks not to see it again. */
export const onboardings = {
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
