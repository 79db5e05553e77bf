import { simulatedPhone } from '../phone/simulatedPhone';
import type { Accelerometer } from './contract';

export const accelerometer: Accelerometer = {
  onReading: (handler) => simulatedPhone.events.on('acceleration', handler),
};
