import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetMe } from '@/data';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { PureLoading } from '@/design-system/overlays/loading';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { BottomSheet } from '@/design-system/overlays/sheet';
import type { Post } from '@/domain/photoFeed';
import { DeleteBottomSheet } from './DeleteBottomSheet';
import { logPropertiesOf } from './feedLog';
import { ReportBottomSheet } from './report/ReportBottomSheet';
import { useReportMimoraDialog } from './report/useReportMimoraDialog';
import { useDeleteMimoraDialog } from './useDeleteMimoraDialog';

interface PostSheetProps {
  /** The post whose button was pressed, whichever is in view by now. Without one the sheet is closed. */
  post: Post | undefined;
  feedFrom: string;
  close: () => void;
  /** Takes a post out of the feed. */
  removeSelectedMimora: (postId: number) => void;
}

/** What fans can do with a post: delete their own, report another's. */
export function PostSheet({ post, feedFrom, close, removeSelectedMimora }: PostSheetProps) {
  const { meData } = useGetMe();
  const isInFront = useIsInFront();
  const isOwn = post?.owner.id === meData?.id;
  const logProperties = post && logPropertiesOf(post, feedFrom);

  const closeBottomSheet = () => {
    close();
    const { CLICK_MIMORA_DELETE_CLOSE, CLICK_FEED_CONTENT_SAVE_BOTTOMSHEET_CLOSE } =
      ANALYTICS_EVENT_KEY;
    logEvent(
      isOwn ? CLICK_MIMORA_DELETE_CLOSE : CLICK_FEED_CONTENT_SAVE_BOTTOMSHEET_CLOSE,
      logProperties,
    );
  };
  const options = { feedFrom, closeBottomSheet, removeSelectedMimora };
  const { isDeleting, showDeleteMimoraDialog } = useDeleteMimoraDialog(options);
  const { isReporting, showReportDialog } = useReportMimoraDialog(options);

  return (
    <>
      <BottomSheet isVisible={post !== undefined} close={closeBottomSheet}>
        {post &&
          logProperties &&
          (isOwn ? (
            <DeleteBottomSheet
              logProperties={logProperties}
              showDeleteMimoraDialog={() => showDeleteMimoraDialog(post)}
            />
          ) : (
            <ReportBottomSheet
              logProperties={logProperties}
              showReportDialog={(cause, reason) => showReportDialog(post, cause, reason)}
            />
          ))}
      </BottomSheet>
      {(isDeleting || isReporting) && isInFront && (
        // In no layer, it covers the question too, which stays until there is an answer.
        <OverlayPortal>
          <PureLoading />
        </OverlayPortal>
      )}
    </>
  );
}
