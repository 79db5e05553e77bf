/*
 * Logs the tap, fetches the picture of a completed grid and passes it to the phone's share
 * function, in that order. The whole run goes through useOneAtATime.
 */
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { shareBase64Image } from '@/core/photoLibrary';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useGetGridResultImage } from './useGetGridResultImage';

interface SharedGrid {
  gridStatusId: number | string;
  logProps: EventProperties;
}

/** Offers the picture of a completed grid to the phone's other apps. */
export function useShareGridResult({ gridStatusId, logProps }: SharedGrid) {
  const { getImage, isPending } = useGetGridResultImage({ gridStatusId });

  const [, share] = useOneAtATime(async () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_GRID_RESULT_SHARE_CTA, logProps);
    // Covers both the fetch and the share, so a failure in either ends in the log.
    try {
      const { data } = await getImage();
      await shareBase64Image(data.image);
    } catch (failure) {
      AppLogger.error('The picture of a grid could not be read', failure);
    }
  });
  // isSharing follows the fetch alone and is false again while the picture is being shared.
  return { isSharing: isPending, share };
}
