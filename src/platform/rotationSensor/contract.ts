import type { DerivedValue } from 'react-native-reanimated';

/** How far the phone is turned about its long axis, in radians; read as long as the caller is shown. */
export type UseRoll = () => DerivedValue<number>;
