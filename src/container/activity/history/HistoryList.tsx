/*
 * Loads one month of somebody's history and shows it under day headings. The entries are grouped
 * by day and flattened into one list of two kinds of rows, which the list draws by their kind. The
 * button that opens the month picker is the list's header, so it scrolls along and stays there
 * when the month is empty.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ActivityControllerHistoryHistoryType } from '@/constants/serverEnumerations';
import { TextButton } from '@/design-system/components/buttons';
import { LongList } from '@/design-system/components/longList';
import { ChevronDownIcon } from '@/design-system/icons';
import type { ActivityHistoryItem } from '@/domain/activity';
import { getAcceptLanguage } from '@/utils/acceptLanguage';
import { useGetHistory } from '../data/useGetHistory';
import { getPeriodString, type Period } from '../periodPicker/period';
import { DayHeader } from './DayHeader';
import { groupByDate } from './groupByDate';
import { HistoryEmptyComponent } from './HistoryEmptyComponent';
import { HistoryItem } from './HistoryItem';

interface HistoryListProps {
  /** Left out, the signed-in user. */
  userId?: number;
  historyType: ActivityControllerHistoryHistoryType;
  selectedFilterPeriod: Period;
  openPeriodPicker: () => void;
  contentContainerStyle?: ViewStyle;
}

/** A day's heading, or something done on that day. */
type Row = { key: string } & (
  { kind: 'day'; title: string; isFirst: boolean } | { kind: 'entry'; entry: ActivityHistoryItem }
);

/**
 * A day is keyed by its title and an entry by title and position: '25.03.04', then '25.03.04 0'
 * and '25.03.04 1'. This needs each title to occur once. A new entry on top passes the keys of
 * that day on to other entries, so the rows must hold no state of their own.
 */
const rowsOf = (history: readonly ActivityHistoryItem[]): Row[] =>
  groupByDate(history, 'timestamp').flatMap(({ title, data }, index) => [
    { key: title, kind: 'day', title, isFirst: index === 0 },
    ...data.map((entry, at): Row => ({ key: `${title} ${at}`, kind: 'entry', entry })),
  ]);

/** What somebody did in one month, day by day. */
export function HistoryList({
  userId,
  historyType,
  selectedFilterPeriod,
  openPeriodPicker,
  contentContainerStyle,
}: HistoryListProps) {
  const { i18n } = useTranslation();
  // `resolvedLanguage` is undefined until i18next has settled on a language, and English fills in.
  const language = getAcceptLanguage(i18n.resolvedLanguage ?? 'en');
  const { year, month } = selectedFilterPeriod;
  // Suspends until the month has arrived, so the lines below always have a history to work with.
  // The hook takes year and month as strings.
  const { history } = useGetHistory({
    userId,
    historyType,
    searchPeriod: { year: String(year), month: String(month) },
  });
  // The notice for an empty month goes by these rows and not by `history`: grouping leaves out
  // entries whose timestamp cannot be read, so a history of nothing else counts as empty.
  const rows = rowsOf(history);

  return (
    <View style={styles.list}>
      <LongList
        data={rows}
        hasStatelessRows
        keyExtractor={({ key }) => key}
        getItemType={({ kind }) => kind}
        renderItem={({ item: row }) =>
          row.kind === 'day' ? (
            <DayHeader title={row.title} isFirst={row.isFirst} />
          ) : (
            <HistoryItem item={row.entry} />
          )
        }
        ListHeaderComponent={
          <TextButton
            text={getPeriodString(selectedFilterPeriod, language)}
            color="Secondary"
            size="M14"
            RightIcon={ChevronDownIcon}
            onPress={openPeriodPicker}
            containerStyle={styles.period}
          />
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={contentContainerStyle}
      />
      {rows.length === 0 && <HistoryEmptyComponent />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  period: { alignSelf: 'flex-start', marginTop: 12, marginHorizontal: 12 },
});
