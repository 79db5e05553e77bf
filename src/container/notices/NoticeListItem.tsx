/*
 * Draws a notice as a card with its title above its category and date; what a press does is left
 * to the caller.
 */
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { CategoryAndDate } from './CategoryAndDate';
import { PressableCard } from './PressableCard';

interface NoticeListItemProps {
  title: string;
  /** Its category. */
  type: string;
  date: string;
  onPress: () => void;
}

/**
 * The title is cut to one line, so a long one doesn't make its card higher than the others.
 */
export const NoticeListItem = ({ title, type, date, onPress }: NoticeListItemProps) => (
  <PressableCard onPress={onPress}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <CategoryAndDate category={type} date={date} style={styles.line} />
  </PressableCard>
);

const styles = StyleSheet.create({
  title: { ...tavioTypography.BodyM16, color: tavioColors.Mono200 },
  line: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
