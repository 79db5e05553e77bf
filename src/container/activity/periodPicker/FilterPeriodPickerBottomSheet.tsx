/*
 * Lets the user turn two wheels to a month and hands it over on apply. The wheels work on a local
 * copy, so the history behind the sheet stays as it is until then. The range runs from the month
 * in which the profile was created to the month in which the picker was first rendered, and
 * whatever the wheels report passes through moveWithin before it is kept.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSuspenseGetMe } from '@/data';
import { useGetUserProfile } from '@/data/profile';
import { SolidButton } from '@/design-system/components/buttons';
import { BottomSheet } from '@/design-system/overlays/sheet';
import { tavioTypography } from '@/design-system/tokens';
import { getAcceptLanguage } from '@/utils/acceptLanguage';
import { parseIsoTime } from '@/utils/time';
import { monthsOf, moveWithin, periodOf, yearsWithin, type Period } from './period';
import { MonthWheel, YearWheel } from './PeriodWheels';

interface FilterPeriodPickerBottomSheetProps {
  /** Whose history it is; left out, the signed-in user's. */
  userId?: number;
  /**
   * Passed on to the sheet; the local choice lives in this component, not in the sheet's content.
   */
  isBottomSheetVisible: boolean;
  closeBottomSheet: () => void;
  /** The month that shows. */
  selection: Period;
  onSelectionChanged: (period: Period) => void;
}

/** Asks for a month since the account was created. A choice that was not applied stays for the next time. */
export function FilterPeriodPickerBottomSheet({
  userId,
  isBottomSheetVisible,
  closeBottomSheet,
  selection,
  onSelectionChanged,
}: FilterPeriodPickerBottomSheetProps) {
  const { t, i18n } = useTranslation();
  // Decides both the month names and which wheel stands on the left.
  const language = getAcceptLanguage(i18n.resolvedLanguage ?? 'en');
  const { meData } = useSuspenseGetMe();
  const { createdAt } = useGetUserProfile({ userId: userId ?? meData.id }).userProfileData;

  // Taken once, so the bounds do not shift between renders, even if a month ends meanwhile.
  const [openedAt] = useState(() => new Date());
  // If createdAt cannot be read, both bounds are the current month, and there is nothing else to
  // choose.
  const bounds = {
    created: periodOf(parseIsoTime(createdAt) ?? openedAt),
    current: periodOf(openedAt),
  };
  // The selection is read on the first render only; a later change of the prop does not reach the
  // wheels.
  const [localSelection, setLocalSelection] = useState(selection);
  const wheels = {
    localSelection,
    // A new year keeps the old month, which may fall outside the bounds: from December 2024 to
    // 2025, when the current month is March 2025.
    setLocalSelection: (period: Period) => setLocalSelection(moveWithin(period, bounds)),
  };

  // Hands over the month even if it is unchanged.
  const apply = () => {
    onSelectionChanged(localSelection);
    closeBottomSheet();
  };

  // For languages other than English the reversed row puts the year on the left. The months
  // offered depend on the chosen year, so they are worked out anew when it changes.
  return (
    <BottomSheet isVisible={isBottomSheetVisible} close={closeBottomSheet} isScrollView={false}>
      <Text role="heading" style={styles.title}>
        {t('ACTIVITY_HISTORY_SCREEN_FILTER_TITLE')}
      </Text>
      <View style={[styles.wheels, language !== 'en' && styles.yearFirst]}>
        <MonthWheel
          monthList={monthsOf(localSelection.year, bounds)}
          language={language}
          {...wheels}
        />
        <YearWheel yearList={yearsWithin(bounds)} {...wheels} />
      </View>
      <View style={styles.apply}>
        <SolidButton text={t('APPLY')} size="H44" color="Primary" onPress={apply} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { ...tavioTypography.TitleB20, paddingVertical: 12 },
  wheels: { flexDirection: 'row', maxHeight: 200 },
  yearFirst: { flexDirection: 'row-reverse' },
  apply: { flexDirection: 'row', paddingVertical: 16 },
});
