import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, TabActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useEndStartChallenge } from '@/container/missionCompletion';
import { useCurrentArtistId } from '@/data';
import { useDialogStore } from '@/design-system/overlays/dialog/useDialogStore';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { SharedUIStore, useSharedUIStore } from '@/stores';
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

/** What Home has followed last. */
interface Followed {
  artistId: string;
  isStartShown: boolean;
  /** The tab from which Home has gone on without the artist's challenge, whose answer is late. */
  tab?: string;
}

/**
 * Leads to Start when the Start challenge comes into being or another artist has one, and away from it
 * when it is over. A tab that a link has named stays.
 */
export function useTabFocus(
  { state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>,
  { challenge, isStartShown, reading }: StartChallenge,
) {
  const artistId = useCurrentArtistId();
  const endStartChallenge = useEndStartChallenge();
  const isDialogOpen = useDialogStore(({ isVisible }) => isVisible);
  const lastTab = useRef('');
  const last = useRef<Followed>(undefined);
  // A link to the tab that is open already changes nothing else.
  const artistOfLinkedTab = useSharedUIStore((ui) => ui.artistOfLinkedTab);

  const check = useEffectEvent(() => {
    if (reading === 'awaited') return;
    // A slow phone may not have drawn yet where a link has led.
    const { routes, index } = navigation.getState();
    const { key, name, params } = routes[index]!;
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
    const before = last.current;
    const isSameArtist = before?.artistId === artistId;
    if (reading === 'late') {
      if (!isSameArtist) last.current = { artistId, isStartShown: false, tab: name };
      return;
    }

    const isToStay = Boolean((params as HomeTabParamList['Solvane'])?.shouldSkipHomeTabAutoJump);
    if (isToStay) {
      // This once, and not with the next artist.
      const cleared = CommonActions.setParams({ shouldSkipHomeTabAutoJump: undefined });
      navigation.dispatch({ ...cleared, source: key });
    }
    const isLinked = SharedUIStore.getState().artistOfLinkedTab === artistId;

    // Home begins on Start by itself, unless whoever has opened it wants another tab.
    const isNew = before && !(isSameArtist && before.isStartShown === isStartShown);
    // By the time of a late answer the fan may have chosen another tab.
    const hasGoneOn = isSameArtist && before.tab !== undefined && before.tab !== name;
    if (isNew && isStartShown && !isOnStart && !isToStay && !isLinked && !hasGoneOn) {
      // A dialog, such as the new artist's check-in, would go with the tab on which it has opened. All of
      // this is asked again once it is closed.
      if (useDialogStore.getState().isVisible) return;
      jumpTo(navigation, TopTabs.TAB_START);
    }
    last.current = { artistId, isStartShown };
    if (isLinked) SharedUIStore.setState({ artistOfLinkedTab: undefined });
  });
  useEffect(() => {
    // New tabs set their own first state after this effect, and would undo a jump from here.
    const timer = setTimeout(() => check());
    return () => clearTimeout(timer);
  }, [artistId, isStartShown, reading, state, isDialogOpen, artistOfLinkedTab]);

  return {
    focusedTab: state.routes[state.index]!.name,
    jumpTo: (name: keyof HomeTabParamList) => jumpTo(navigation, name),
  };
}
