import { Text, type StyleProp, type TextStyle } from 'react-native';
import { convertISO8601ToNewsFeedFormattedString } from '@/utils/time';
import { useNow } from '@/utils/useNow';

const REDRAW_MS = 10_000;

/** How long ago something was posted. It grows older while it is shown. */
export function Age({ since, style }: { since: string; style?: StyleProp<TextStyle> }) {
  const now = useNow(REDRAW_MS);
  return <Text style={style}>{convertISO8601ToNewsFeedFormattedString(since, now)}</Text>;
}
