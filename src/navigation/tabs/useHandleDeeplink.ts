import { StackActions, useLinkTo } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppLogger } from '@/core/logger';
import { SharedUIStore } from '@/stores';
import { wait } from '@/utils/wait';
import type { MainScreenProps } from '../main/mainRoutes';

type MainNavigation = MainScreenProps<'BottomTabNavigator'>['navigation'];

/** How long a page takes to leave the screen. */
const LEAVING_MS = 350;

const LIVE_VIEWER = 'live/live-viewer';
const liveSessionIdIn = (link: string) => /liveSessionId=([^&]*)/.exec(link)?.[1];

/** Opens each link that the app has resolved. A link that came before the tabs is waiting here. */
export function useHandleDeeplink({
  deeplink,
  navigation,
}: {
  deeplink: string;
  navigation: MainNavigation;
}) {
  const linkTo = useLinkTo();

  const follow = useEffectEvent(async (link: string) => {
    AppLogger.info('Home deeplink: ', link);
    const { routes, index } = navigation.getState();
    const top = routes[index];
    if (link.includes(LIVE_VIEWER) && top?.name === 'LiveSessionScreen') {
      const { liveSessionId } = top.params as { liveSessionId: unknown };
      if (String(liveSessionId) === liveSessionIdIn(link)) return;
      // Two live sessions at a time would compete for the sound and the picture.
      navigation.dispatch(StackActions.pop());
      await wait(LEAVING_MS);
      // The user may have followed another link since.
      if (SharedUIStore.getState().deeplink !== link) return;
    }
    // A sheet belongs to the page that the user leaves.
    SharedUIStore.getState().setBottomSheetState(false);
    linkTo(link);
  });

  useEffect(() => {
    if (!deeplink) return;
    follow(deeplink)
      .catch((error: unknown) => AppLogger.error('The link could not be opened', error))
      .finally(() => {
        // Another link may have come in the meantime.
        if (SharedUIStore.getState().deeplink === deeplink) {
          SharedUIStore.setState({ deeplink: '' });
        }
      });
  }, [deeplink]);
}
