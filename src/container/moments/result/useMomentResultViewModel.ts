/*
 * Runs the page that follows the making of a moment: it tells on entry whether the save worked,
 * posts the picture to the feed, and decides where closing leads. The route's params feed all of
 * this. The flag from useOneAtATime covers the whole post, the wait for the fan's return included,
 * and also holds the back gesture through useNoBackWhile.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { usePostMimora } from '@/data/photoFeed';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import { FeedFrom } from '@/domain/photoFeed';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** The photo feed's tag for moments. */
const MOMENT_TAG_ID = 13;
const VIEWER = 'LiveSessionScreen';

export function useMomentResultViewModel({
  navigation,
  route,
}: MainScreenProps<'LiveVosselResultScreen'>) {
  const { artistInfo, imageData, logParams, isSaveFailed } = route.params;
  const { liveSessionId, artistId, memberId } = artistInfo;
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const untilHere = useUntilHere();

  const log = (event: string) => logEvent(event, logParams as EventProperties);
  const begin = useEffectEvent(() => {
    if (isSaveFailed) {
      showToast({ type: ToastStatus.INFO, message: t('SAVE_FAILED') });
      return;
    }
    showToast({ type: ToastStatus.SUCCESS, message: t('MOMENT_SAVE_TOAST_TEXT') });
    log(ANALYTICS_EVENT_KEY.COMPLETE_SAVE_LIVE_VOSSEL_GALLERY);
  });
  // The empty list keeps the toast and the log to the mount. As an effect event, begin still reads
  // the current params without being listed.
  useEffect(() => begin(), []);

  const { postMimora } = usePostMimora({
    onError: () => showToast({ type: ToastStatus.INFO, message: t('MIMORA_CREATE_POST_FAILED') }),
  });
  const [isPosting, post] = useOneAtATime(async () => {
    const mimora = { file: imageData, artistId, artistMemberIds: [memberId], tagId: MOMENT_TAG_ID };
    // A failure becomes undefined, since onError above has its own toast for it. The page then
    // stays open, so the fan can try again.
    const created = await postMimora(mimora).catch(() => undefined);
    if (!created) return;
    // A link may have led to another page meanwhile.
    await untilHere();
    navigation.replace('MimoraFeedScreen', { post: [created], feedFrom: FeedFrom.LIVE });
    log(ANALYTICS_EVENT_KEY.CLICK_LIVE_VOSSEL_UPLOAD_MIMORA_CTA);
  });
  useNoBackWhile(isPosting);

  return {
    isPosting,
    onPressUpload: () => void post(),
    onPressClose: () => {
      // Number() lets an id held as text match too: "42" counts as 42. A route without params gets
      // an empty object and does not match.
      const isItsViewer = ({ name, params = {} }: { name: string; params?: object }) =>
        name === VIEWER &&
        'liveSessionId' in params &&
        Number(params.liveSessionId) === liveSessionId;
      const hasViewer = navigation.getState().routes.some(isItsViewer);
      // Without the broadcast's viewer below, this would open it.
      if (hasViewer) navigation.popTo(VIEWER, { liveSessionId });
      else navigation.goBack();
    },
  };
}
