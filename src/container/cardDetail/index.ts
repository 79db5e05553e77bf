export { LenticularFromType } from './lenticular/lenticularFromType';
export { usePostLenticular } from './lenticular/lenticularMutations';
export { LenticularVosselView } from './lenticular/LenticularVosselView';
export type { PinedVosselEntry } from './pin/pinedVosselList';
export { MAX_PIN_VOSSELS_PER_ARTIST, useTogglePin } from './pin/useTogglePin';
