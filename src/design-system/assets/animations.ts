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
