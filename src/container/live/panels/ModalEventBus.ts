import { createEvents } from '@/platform/events';

export const MODAL_OPENED = 'modal-opened';
export const MODAL_CLOSED = 'modal-closed';

type ModalEvent = typeof MODAL_OPENED | typeof MODAL_CLOSED;

const events = createEvents<{ panel: ModalEvent }>();

/** Tells all buttons above the video when a panel opens or closes, since it takes the place of all of them. */
export const ModalEventBus = {
  subscribe: (listener: (event: ModalEvent) => void) => events.on('panel', listener),
  emit: (event: ModalEvent) => events.emit('panel', event),
};
