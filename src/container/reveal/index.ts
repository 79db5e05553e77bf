export { RevealPage } from './RevealPage';
export { SeasonTag } from './SeasonTag';
export { getBlurWidth } from './SpinResultFadeBlurAnimation';
export { SpinResultFailCard } from './SpinResultFailCard';
export { SpinResultVossel } from './SpinResultVossel';
export * from './steps';
export { useReveal, type Reveal } from './useReveal';
export { useSpinResultLoadState } from './useSpinResultLoadState';
export { TRANSITION_MS, useStartOfShow } from './useStartOfShow';
