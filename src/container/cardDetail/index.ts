export type { PinedVosselEntry } from './pin/pinedVosselList';
export { MAX_PIN_VOSSELS_PER_ARTIST, useTogglePin } from './pin/useTogglePin';
