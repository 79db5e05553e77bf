/*
 * Provides the two wheels of the period picker, one for months and one for years. Each turns its
 * numbers into labelled rows, and when a row comes to rest it reports a whole period in which just
 * its own part has changed. The state is the parent's, so the wheels stay in step.
 */
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { AcceptLanguage } from '@/utils/acceptLanguage';
import { getMonthString, type Period } from './period';
import { Wheel, type WheelRow } from './Wheel';

/**
 * Shared by both wheels; the setter may correct the period it is given.
 */
interface LocalSelection {
  localSelection: Period;
  setLocalSelection: (period: Period) => void;
}

/**
 * Five rows of 40 make a wheel 200 high, with two rows above and two below the middle one.
 */
const measures = { visibleItemCount: 5, itemHeight: 40 };

const PeriodItem = ({ label, isSelected }: { label: string; isSelected: boolean }) => (
  <Text style={[styles.label, isSelected && styles.selected]}>{label}</Text>
);
/**
 * Labels serve as keys, so they must differ within a wheel.
 */
const wheel = {
  ...measures,
  renderContent: ({ label }: WheelRow, isSelected: boolean) => (
    <PeriodItem label={label} isSelected={isSelected} />
  ),
  keyExtractor: ({ label }: WheelRow) => label,
};

export function MonthWheel({
  monthList,
  language,
  localSelection,
  setLocalSelection,
}: LocalSelection & { monthList: readonly number[]; language: AcceptLanguage }) {
  // Wheel finds the selected row by its label, so the list and the selected item must both be made
  // here, in the same language.
  const rowOf = (month: number) => ({ month, label: getMonthString(month, language) });
  return (
    <Wheel
      {...wheel}
      data={monthList.map(rowOf)}
      selectedItem={rowOf(localSelection.month)}
      onItemSelected={({ month }) => setLocalSelection({ ...localSelection, month })}
      style={styles.wheel}
    />
  );
}

export function YearWheel({
  yearList,
  localSelection,
  setLocalSelection,
}: LocalSelection & { yearList: readonly number[] }) {
  // As with months, a fresh object will do for the selected item, since only labels are compared.
  const rowOf = (year: number) => ({ year, label: String(year) });
  return (
    <Wheel
      {...wheel}
      data={yearList.map(rowOf)}
      selectedItem={rowOf(localSelection.year)}
      onItemSelected={({ year }) => setLocalSelection({ ...localSelection, year })}
      style={styles.wheel}
    />
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1 },
  label: { ...tavioTypography.TitleM20, textAlign: 'center', color: tavioColors.Mono500 },
  selected: { color: tavioColors.Mono0 },
});
