import { Accelerometer as Sensor } from 'expo-sensors';
import type { Accelerometer } from './contract';

export const accelerometer: Accelerometer = {
  onReading: (handler, intervalMs) => {
    Sensor.setUpdateInterval(intervalMs);
    const subscription = Sensor.addListener(handler);
    return () => subscription.remove();
  },
};
