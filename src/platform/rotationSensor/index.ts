import { SensorType, useAnimatedSensor, useDerivedValue } from 'react-native-reanimated';
import type { UseRoll } from './contract';

export const useRoll: UseRoll = () => {
  const { sensor } = useAnimatedSensor(SensorType.ROTATION);
  return useDerivedValue(() => sensor.get().roll);
};
