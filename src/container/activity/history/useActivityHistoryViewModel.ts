/*
 * Holds the state of the history screen and reports what the user does there. Tab and chip become
 * one historyType through getHistoryType, while the period is kept apart and survives a change of
 * tab. The returned actions log first and then change state or navigate; a new tab or chip also
 * logs a view after rendering.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY as events, logEvent, type EventProperties } from '@/core/analytics';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { periodOf, type Period } from '../periodPicker/period';
import { FILTER, getHistoryType, TABS, type TabId } from './historyTypes';

/** Which kind of things, and from which month. */
export function useActivityHistoryViewModel({
  navigation,
}: MainScreenProps<'ActivityHistoryScreen'>) {
  const { t } = useTranslation();
  // One state for both, so that a tab never renders with the chip of another.
  const [{ tab, chip }, setChoice] = useState<{ tab: TabId; chip?: string }>({ tab: 'all' });
  const [period, setPeriod] = useState(() => periodOf(new Date()));

  // Given properties come last, so selectTab can replace the current tab's name with that of the
  // next.
  const log = (event: string, properties?: EventProperties) =>
    logEvent(event, { tab_name: TABS[tab].label.toLowerCase(), ...properties });
  const logPeriod = (event: string) => log(event, { from: 'activity_history' });
  // Undefined if the current tab has no such chip; spread into the properties, it then adds
  // nothing.
  const chipName = (id: string | undefined) => {
    const label = FILTER[tab]?.find((one) => one.id === id)?.label;
    return label && { chip_name: t(label).toLowerCase() };
  };

  // An effect event reads the latest translation without being a dependency, so a new language or
  // period logs no further view.
  const logView = useEffectEvent(() => log(events.VIEW_ACTIVITY_HISTORY, { ...chipName(chip) }));
  useEffect(() => logView(), [tab, chip]);

  const { isBottomSheetVisible, openBottomSheet, closeBottomSheet } = useBottomSheet({
    onView: () => logPeriod(events.VIEW_DURATION_FILTER_BOTTOMSHEET),
    onClose: () => logPeriod(events.CLICK_DURATION_FILTER_BOTTOMSHEET_CLOSE),
  });

  return {
    tab,
    chip,
    period,
    historyType: getHistoryType(tab, chip),
    isBottomSheetVisible,
    closeBottomSheet,
    goBack: () => {
      logEvent(events.CLICK_ACTIVITY_HISTORY_BACK);
      navigation.goBack();
    },
    selectTab: (next: TabId) => {
      log(events.CLICK_ACTIVITY_HISTORY_TAB, { tab_name: TABS[next].label.toLowerCase() });
      // Preselects the first chip, 'vossel-all' for vossel; a tab without chips gets undefined.
      setChoice({ tab: next, chip: FILTER[next]?.[0]?.id });
    },
    selectChip: (next: string) => {
      log(events.CLICK_ACTIVITY_HISTORY_FILTER, { ...chipName(next) });
      setChoice({ tab, chip: next });
    },
    openPeriodPicker: () => {
      logPeriod(events.CLICK_DURATION_FILTER);
      openBottomSheet();
    },
    // Leaves the sheet open; closing it is up to the caller, through closeBottomSheet.
    applyPeriod: (next: Period) => {
      logPeriod(events.APPLY_DURATION_FILTER);
      logPeriod(events.CLICK_DURATION_FILTER_BOTTOMSHEET_APPLY);
      setPeriod(next);
    },
  };
}
