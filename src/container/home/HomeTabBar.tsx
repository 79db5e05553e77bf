/*
 * Draws Home's tab bar and lets the focused tab drive both the report to the caller and the back
 * button. `useTabFocus` supplies that tab together with the jump that back uses, while `start`
 * decides whether the Start tab is hidden.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { TopTabBar } from '@/design-system/components/topTabs';
import { useFocusBackHandler } from '@/design-system/hooks/useFocusBackHandler';
import { shell } from '@/platform/shell';
import { TopTabs } from './TopTabs';
import { useTabFocus } from './useTabFocus';
import type { StartChallenge } from './useStartChallenge';

interface Props extends BottomTabBarProps {
  start: StartChallenge;
  onTabChange: (name: string) => void;
}

export function HomeTabBar({ start, onTabChange, ...bar }: Props) {
  const { focusedTab, jumpTo } = useTabFocus(bar, start);
  // As an effect event, `report` calls the newest `onTabChange` without being a dependency, so a
  // new callback alone doesn't report the same tab twice.
  const report = useEffectEvent(onTabChange);
  useEffect(() => report(focusedTab), [focusedTab]);

  useFocusBackHandler(() => {
    // The tabs lead back to the first one, which is Start.
    if (start.isStartShown) return false;
    // With Start hidden, back on Grid jumps to Main, and back on Main calls `shell.exit`.
    if (focusedTab === TopTabs.TAB_MAIN) shell.exit();
    else jumpTo(TopTabs.TAB_MAIN);
    return true;
  });

  return (
    <TopTabBar
      {...bar}
      hidden={start.isStartShown ? [] : [TopTabs.TAB_START]}
      onSwitch={(name) =>
        logEvent(ANALYTICS_EVENT_KEY.CLICK_HOME_TAB, { tab_name: name.toLowerCase() })
      }
    />
  );
}
