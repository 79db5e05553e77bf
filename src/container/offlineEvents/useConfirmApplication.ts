import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { Id } from '@/navigation/main/params/common';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { usePutFormEventConfirm } from './useFormEventMutations';

interface Confirmation {
  eventId: Id;
  /** Reads the fan's application again. */
  refetchFormEventResult: () => Promise<unknown>;
}

/** Sends that the staff have seen the fan, and tells how that went. */
export function useConfirmApplication({ eventId, refetchFormEventResult }: Confirmation) {
  const { putFormEventConfirm } = usePutFormEventConfirm();
  const { showToast } = useToastStore();

  const [isConfirming, confirm] = useOneAtATime(async (applicationId: number) => {
    const sending = putFormEventConfirm({ eventId, applicationId });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_BROADCAST_ATTENDANCE_CTA, {
      broadcast_id: eventId,
      type: 'admin',
    });
    try {
      await sending;
      showToast({ type: ToastStatus.SUCCESS, message: '관리자 확인이 완료되었습니다.' });
    } catch {
      const message = '관리자 확인 중 오류가 발생했습니다. 다시 시도해주세요.';
      showToast({ type: ToastStatus.INFO, message });
    }
    // Perhaps the server has taken it, and only its answer was lost.
    await refetchFormEventResult();
  });
  return { isConfirming, confirm };
}
