import { Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { convertISO8601ToLiveSessionFormattedString } from '@/utils/time';
import { useNow } from '@/utils/useNow';

const REDRAW_MS = 10_000;

/** How long ago a comment was written. It grows older while it is shown. */
export function CommentAge({ since }: { since: string }) {
  const now = useNow(REDRAW_MS);
  return (
    <Text style={[tavioTypography.CaptionR10, { color: tavioColors.Mono500, flexShrink: 0 }]}>
      {convertISO8601ToLiveSessionFormattedString(since, 'plain', now)}
    </Text>
  );
}
