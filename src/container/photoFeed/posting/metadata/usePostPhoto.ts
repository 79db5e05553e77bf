/*
 * Sends the photo with its members and tag to the server, then replaces the posting pages with the
 * feed that shows the new post. A successful upload also reports the mission and marks the photo
 * screens as edited, whether or not the fan is still on this page. While the upload runs,
 * isPosting is true and going back is blocked.
 */
import { useTranslation } from 'react-i18next';
import { useCompleteAttendanceMission } from '@/container/missionCompletion';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { usePostMimora } from '@/data/photoFeed';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import { FeedFrom } from '@/domain/photoFeed';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ArtistStore, ToastStatus, useMimoraScreenUpdateStore, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { TypeLog } from '../missionLog';

interface PhotoDescription {
  artistMemberIds: number[];
  tagId: number;
}

/** Uploads the page's photo and shows it in the feed. Should that fail, the page stays as it is. */
export function usePostPhoto(
  {
    navigation,
    route: { params },
  }: Pick<MainScreenProps<'MimoraPostingMetadataScreen'>, 'navigation' | 'route'>,
  typeLog: TypeLog,
) {
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const setIsEdited = useMimoraScreenUpdateStore((state) => state.setIsEdited);
  const untilHere = useUntilHere();
  // The photo is split off, so that the mission hook gets only the mission's own parameters.
  const { imgData, ...mission } = params;
  const { completeAttendanceMission } = useCompleteAttendanceMission({
    ...mission,
    nextPage: 'MimoraFeedScreen',
  });

  const { postMimora } = usePostMimora({
    onSuccess: () => {
      // Not awaited, so the way to the feed doesn't wait for the mission.
      void completeAttendanceMission();
      setIsEdited(true);
    },
    onError: () => showToast({ type: ToastStatus.INFO, message: t('MIMORA_CREATE_POST_FAILED') }),
  });

  const [isPosting, post] = useOneAtATime(async (description: PhotoDescription) => {
    // Read from the store when the post starts, so it is the artist selected at that moment.
    const artistId = ArtistStore.getState().selectedArtistName;
    // The toast in onError has told the fan about a failure, so here it only becomes null and ends
    // the run.
    const created = await postMimora({ file: imgData, artistId, ...description }).catch(() => null);
    if (!created) return;
    // A link may have led to another page meanwhile.
    await untilHere();
    // The posting pages go first. Back from the feed then leads to the first page of the stack,
    // not to a form that was already sent.
    navigation.popToTop();
    navigation.push('MimoraFeedScreen', { post: created, feedFrom: FeedFrom.POST });
    const properties = { mimora_id: created.id, ...typeLog };
    logEvent(ANALYTICS_EVENT_KEY.COMPLETE_MIMORA_UPLOAD, properties);
  });
  useNoBackWhile(isPosting);

  return { isPosting, post: (description: PhotoDescription) => void post(description) };
}
