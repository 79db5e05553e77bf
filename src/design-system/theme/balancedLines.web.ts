import type { TextProps } from 'react-native';

/** The page's own styles know texts with this mark. */
export const balancedLines = { dataSet: { balanced: '' } } as TextProps;
