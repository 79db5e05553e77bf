import type { TextStyle } from 'react-native';
import type { Line } from './cut';

export interface LineMeterProps {
  text: string;
  width: number;
  style: TextStyle;
  /** Told of the lines of each text, at least of the first four. */
  onLines: (lines: Line[]) => void;
}
