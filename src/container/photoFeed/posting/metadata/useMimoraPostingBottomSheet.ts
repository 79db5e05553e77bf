import { useEffect, useEffectEvent, useState } from 'react';
import { PostingContent } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { TypeLog } from '../missionLog';

const viewEvents = {
  [PostingContent.ARTIST]: ANALYTICS_EVENT_KEY.VIEW_MIMORA_UPLOAD_MEMBER,
  [PostingContent.SOURCE]: ANALYTICS_EVENT_KEY.VIEW_MIMORA_UPLOAD_SOURCE,
  [PostingContent.TYPE]: ANALYTICS_EVENT_KEY.VIEW_MIMORA_UPLOAD_TYPE,
};
const closeEvents = {
  [PostingContent.ARTIST]: ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_MEMBER_CLOSE,
  [PostingContent.SOURCE]: ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_SOURCE_CLOSE,
  [PostingContent.TYPE]: ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_TYPE_CLOSE,
};

interface PostingSheetOptions {
  typeLog: TypeLog;
  /** The sheet that is open from the start. */
  initial?: PostingContent;
}

/** Which sheet is open, and how far the fan has come. The first time, each answer opens the next sheet. */
export function useMimoraPostingBottomSheet({ typeLog, initial }: PostingSheetOptions) {
  const [openContent, setOpenContent] = useState(initial);
  const [visibleInputStep, setVisibleInputStep] = useState<PostingContent>(PostingContent.ARTIST);

  const logOpened = useEffectEvent(() => {
    if (openContent !== undefined) logEvent(viewEvents[openContent], typeLog);
  });
  useEffect(() => logOpened(), [openContent]);

  return {
    openContent,
    visibleInputStep,
    openBottomSheet: setOpenContent,
    closeBottomSheet: (content: PostingContent) => {
      logEvent(closeEvents[content], typeLog);
      // The next one may have been opened already.
      setOpenContent((open) => (open === content ? undefined : open));
    },
    /** Goes on to this step unless the fan has been there. */
    advance: (step: PostingContent) => {
      if (step <= visibleInputStep) return;
      setVisibleInputStep(step);
      setOpenContent(step);
    },
  };
}

export type PostingSheet = ReturnType<typeof useMimoraPostingBottomSheet>;
