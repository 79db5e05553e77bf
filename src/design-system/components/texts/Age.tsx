import { Text, type StyleProp, type TextStyle } from 'react-native';
import {
  convertISO8601ToLiveSessionFormattedString,
  convertISO8601ToNewsFeedFormattedString,
} from '@/utils/time';
import { useNow } from '@/utils/useNow';

const REDRAW_MS = 10_000;

interface AgeProps {
  /** ISO 8601 */
  since: string;
  /** Rooms and broadcasts word it differently from the news. */
  of?: 'news' | 'live';
  style?: StyleProp<TextStyle>;
}

/** How long ago something was posted. It grows older while it is shown. */
export function Age({ since, of = 'news', style }: AgeProps) {
  const now = useNow(REDRAW_MS);
  return (
    <Text style={style}>
      {of === 'news'
        ? convertISO8601ToNewsFeedFormattedString(since, now)
        : convertISO8601ToLiveSessionFormattedString(since, 'plain', now)}
    </Text>
  );
}
