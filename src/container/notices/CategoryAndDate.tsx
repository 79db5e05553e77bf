/*
 * Draws a category and its formatted date as one text, in which the caller's style holds for both
 * except that the category stays violet.
 */
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { tavioColors } from '@/design-system/tokens';
import { formatStringDate } from '@/utils/time';

interface CategoryAndDateProps {
  category: string;
  date: string;
  style: StyleProp<TextStyle>;
}

/** The line below a notice's title. */
export const CategoryAndDate = ({ category, date, style }: CategoryAndDateProps) => (
  <Text style={style}>
    <Text style={{ color: tavioColors.Violet300 }}>{category}</Text>
    {` · ${formatStringDate(date, true)}`}
  </Text>
);
