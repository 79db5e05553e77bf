/*
 * Joins the pages of screenshots, the permission question and the analytics of the gallery for its
 * screen. A press waits for the permission and then opens the crop screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { useGetLiveSessionInfo } from '@/container/live';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGalleryQuestion } from '@/core/permissions';
import type { LiveScreenshot } from '@/data/live/screenshots';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { permissions } from '@/platform/permissions';
import { useShowUnseenMoment } from '../create/useShowUnseenMoment';
import { useScreenshotPages } from './useScreenshotPages';

export function useMomentGalleryViewModel({
  navigation,
  route,
}: MainScreenProps<'LiveVosselGalleryScreen'>) {
  const { artistInfo, from } = route.params;
  // The data is read below without a check, so it has to be there from the first render on.
  const { data: liveSessionInfo } = useGetLiveSessionInfo(artistInfo.liveSessionId);
  const { screenshots, loadMore } = useScreenshotPages(artistInfo.liveSessionId);
  const gallery = useGalleryQuestion();
  // Without pictures, as after the broadcast, nothing leads on to where moments are bought.
  const isShowingMoment = useShowUnseenMoment();

  // These travel on with the chosen screenshot: the crop screen logs them too, and adds zoom and
  // move for the decoration screen.
  const logParams = {
    artist: artistInfo.artistId,
    member: artistInfo.memberName,
    live_id: artistInfo.liveSessionId,
    is_subscribed: liveSessionInfo.channel.isConnected,
    from,
  };
  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_SCREENSHOT_GALLERY, logParams),
  );
  useEffect(() => logView(), []);

  return {
    screenshots,
    loadMore,
    isShowingMoment,
    /** The moment will be saved to the phone's gallery, so that has to be allowed before. */
    onPressScreenshot: async (screenshot: LiveScreenshot) => {
      // Without permission nothing opens, and the refusal shows through isGalleryRefused.
      if (!(await gallery.ask())) return;
      navigation.navigate('LiveVosselCropScreen', { artistInfo, screenshot, logParams });
    },
    isGalleryRefused: gallery.isRefused,
    onPermissionCloseClick: gallery.forget,
    // The pressed screenshot isn't remembered, so after allowing access the fan has to press it
    // again.
    onPermissionAllowClick: () => {
      permissions.openAppSettings();
      gallery.forget();
    },
  };
}
