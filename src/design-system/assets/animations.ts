import type { AnimationSource } from '@/design-system/animations';
import loading from './animations/loading_tavio.json';

export { default as IMG_STAN_COMMON_GRID_CENTER } from './animations/grid_center.gif';

export const ANIM_LOADING_TAVIO: AnimationSource = loading;

// These are read when they are first played, so that the start of the app doesn't pay for them.
export const ANIM_ATTENDANCE_ONBOARDING_ARROW: AnimationSource = () =>
  import('./animations/attendance_onboarding_arrow.json');
export const ANIM_HEART: AnimationSource = () => import('./animations/heart.json');
export const ANIM_SPECIAL_VOSSEL_PARTICLE: AnimationSource = () =>
  import('./animations/special_vossel_particle.json');
export const ANIM_GRID_CTA_EFFECT: AnimationSource = () =>
  import('./animations/grid_cta_effect.json');
export const ANIM_START_REWARD_EFFECT: AnimationSource = () =>
  import('./animations/start_reward_effect.json');
export const ANIM_GRID_REWARD_EFFECT: AnimationSource = () =>
  import('./animations/grid_reward_effect.json');
export const ANIM_WON_CARD_SHINE: AnimationSource = () =>
  import('./animations/won_card_shine.json');
export const ANIM_UNIT_GRID_RESULT: AnimationSource = () =>
  import('./animations/unit_grid_result.json');
export const ANIM_PREMIUM_CARD_LIGHT: AnimationSource = () =>
  import('./animations/premium_card_light.json');
export const ANIM_SPIN_STAGE: AnimationSource = () => import('./animations/spin_stage.json');
export const ANIM_SPIN_CARD_SHINE: AnimationSource = () =>
  import('./animations/spin_card_shine.json');
