/*
 * Carries one application from the press to the report of its success. The request is started
 * first, the click is logged while it is under way, and only then is the outcome awaited, so
 * failed attempts are logged too. On failure a toast appears and hasApplied stays false, so no
 * completion dialog opens and the form keeps what was typed. Going back is tied to isSending.
 */
import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { FormEventEntry } from '@/domain/formEvents';
import type { Id } from '@/navigation/main/params/common';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { usePostFormEvent } from './useFormEventMutations';

/** Sends one application at a time, and tells when it has arrived. */
export function useApply(formId: Id) {
  const { postFormEvent } = usePostFormEvent(formId);
  const { showToast } = useToastStore();
  const untilHere = useUntilHere();
  const [hasApplied, setHasApplied] = useState(false);

  const [isSending, apply] = useOneAtATime(async (entry: FormEventEntry) => {
    const sending = postFormEvent(entry);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_BROADCAST_ATTENDANCE_CTA, {
      broadcast_id: formId,
      type: 'user',
    });
    try {
      await sending;
    } catch {
      const message = '신청 중 오류가 발생했습니다. 다시 시도해주세요.';
      return showToast({ type: ToastStatus.INFO, message });
    }
    await untilHere();
    // Reached only after the request has succeeded, since the catch branch returns early.
    setHasApplied(true);
  });
  useNoBackWhile(isSending);

  return { isSending, apply, hasApplied, closeReport: () => setHasApplied(false) };
}
