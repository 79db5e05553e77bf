import { useEffect, useEffectEvent } from 'react';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useSharedUIStore } from '@/stores';
import { findAwaited } from './awaitedReturn';
import { readReturnLink } from './returnLink';

const PAGE = 'ExternalAccountConnectScreen';

/**
 * The phone may end the app while the fan is on X's page, or the fan has closed the page before. Their
 * answer then opens it again, and the page deals with it.
 */
export function useOpenForReturnLink(
  navigation: MainScreenProps<'BottomTabNavigator'>['navigation'],
) {
  const link = useSharedUIStore((ui) => ui.twitterCallbackLink);

  const open = useEffectEvent(async (returned: string) => {
    if (navigation.getState().routes.some(({ name }) => name === PAGE)) return;
    const answer = readReturnLink(returned);
    const awaited = answer && (await findAwaited(answer.state));
    if (awaited) navigation.navigate(PAGE, awaited.mission);
  });
  useEffect(() => {
    if (link) void open(link);
  }, [link]);
}
