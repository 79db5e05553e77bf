import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones a view without pointer events keeps touches from all that it holds. */
export const useInert = (_isInert: boolean): RefObject<View | null> | undefined => undefined;
