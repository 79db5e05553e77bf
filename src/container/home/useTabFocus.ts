import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, TabActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useEndStartChallenge } from '@/container/missionCompletion';
import { useCurrentArtistId } from '@/data';
import { useDialogStore } from '@/design-system/overlays/dialog/useDialogStore';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { TopTabs } from './TopTabs';
import type { StartChallenge } from './useStartChallenge';

type TabNavigation = BottomTabBarProps['navigation'];

/**
 * Turns to a tab and leaves the parameters that it has. Unlike `navigate` it keeps Home where it is: the
 * fan may be on another of the app's tabs.
 */
const jumpTo = (navigation: TabNavigation, name: keyof HomeTabParamList) => {
  const { key, routes } = navigation.getState();
  const params = routes.find((route) => route.name === name)?.params;
  navigation.dispatch({ ...TabActions.jumpTo(name, params), target: key });
};

/**
 * Leads to Start when the Start challenge comes into being or another artist has one, and away from it
 * when it is over. A tab that a link has named stays.
 */
export function useTabFocus(
  { state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>,
  { challenge, isStartShown, isReading }: StartChallenge,
) {
  const artistId = useCurrentArtistId();
  const endStartChallenge = useEndStartChallenge();
  const isDialogOpen = useDialogStore(({ isVisible }) => isVisible);
  const lastTab = useRef('');
  /** What Home has followed last, and the link that had led to its tab by then, if any. */
  const last = useRef<{ seen?: string; link?: string }>({});
  /** The tab from which Home went on without this artist's challenge. */
  const before = useRef<{ artistId: string; tab: string }>(undefined);

  const check = useEffectEvent(() => {
    if (isReading === 'awaited') return;
    // A slow phone may not have drawn yet where a link has led.
    const { routes, index } = navigation.getState();
    const { key, name, path: link, params } = routes[index]!;
    const hasCome = lastTab.current !== name;
    lastTab.current = name;

    const isOnStart = name === TopTabs.TAB_START;
    if (isOnStart && !isStartShown) {
      // A link leads to Start also those who have no challenge; they have missed nothing.
      if (hasCome && challenge) {
        endStartChallenge({ member: challenge.rewardMember, path: 'start_tab' });
      } else jumpTo(navigation, TopTabs.TAB_MAIN);
      return;
    }
    if (isReading === 'late') {
      if (before.current?.artistId !== artistId) before.current = { artistId, tab: name };
      return;
    }
    const wasLate = before.current?.artistId === artistId;
    // By the time of a late answer the fan may have chosen another tab.
    const hasGoneOn = wasLate && before.current?.tab !== name;
    // Home begins on Start by itself, unless whoever has opened it wants another tab.
    const isMeant = last.current.seen === undefined && !wasLate;

    const isToStay = Boolean((params as HomeTabParamList['Solvane'])?.shouldSkipHomeTabAutoJump);
    if (isToStay) {
      // This once, and not with the next artist.
      const cleared = CommonActions.setParams({ shouldSkipHomeTabAutoJump: undefined });
      navigation.dispatch({ ...cleared, source: key });
    }
    const isLed = isToStay || (link !== undefined && link !== last.current.link);

    const seen = `${artistId}-${isStartShown}`;
    const isNew = last.current.seen !== seen;
    if (isNew && isStartShown && !isOnStart && !isLed && !hasGoneOn && !isMeant) {
      // A dialog, such as the new artist's check-in, would go with the tab on which it has opened. All of
      // this is asked again once it is closed.
      if (useDialogStore.getState().isVisible) return;
      jumpTo(navigation, TopTabs.TAB_START);
    }
    last.current = { seen, link };
    before.current = undefined;
  });
  useEffect(() => {
    // New tabs set their own first state after this effect, and would undo a jump from here.
    const timer = setTimeout(() => check());
    return () => clearTimeout(timer);
  }, [artistId, isStartShown, isReading, state, isDialogOpen]);

  return {
    focusedTab: state.routes[state.index]!.name,
    jumpTo: (name: keyof HomeTabParamList) => jumpTo(navigation, name),
  };
}
