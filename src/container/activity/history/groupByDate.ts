import { convertISO8601ToFormattedDate } from '@/utils/time';

interface DaySection<Item> {
  /** "25.03.05", on the device's calendar. */
  title: string;
  data: Item[];
}

/** One section for each day, in the order given. What has no readable time is left out. */
export function groupByDate<Field extends string, Item extends Readonly<Record<Field, string>>>(
  list: readonly Item[],
  dateField: Field,
): DaySection<Item>[] {
  const days = new Map<string, Item[]>();
  for (const item of list) {
    const title = convertISO8601ToFormattedDate(item[dateField], 'yy.MM.dd');
    const day = days.get(title);
    if (day) day.push(item);
    else if (title) days.set(title, [item]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}
