export { RevealPage } from './RevealPage';
export { SeasonTag } from './SeasonTag';
export { SpinResultVossel } from './SpinResultVossel';
export * from './steps';
export { useReveal } from './useReveal';
export { useSpinResultLoadState } from './useSpinResultLoadState';
