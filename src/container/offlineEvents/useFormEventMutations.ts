/*
 * Wraps applying and confirming as mutations. Both hand out mutateAsync, whose promise rejects on
 * failure, so that the calling hooks can await it and choose the toast themselves.
 */
import { useMutation } from '@tanstack/react-query';
import { ENCRYPTED_HEADERS } from '@/core/api';
import type { FormEventEntry } from '@/domain/formEvents';
import type { Id } from '@/navigation/main/params/common';
import { getFormEvent } from './formEventApi';

/** Applies for a broadcast. */
export function usePostFormEvent(formId: Id) {
  const { mutateAsync: postFormEvent } = useMutation({
    // Takes the membership number out and puts it back only when it is filled. Spreading undefined
    // or '' adds nothing, so a fan who was not asked for a number sends just name, birthDate and
    // phoneNumber.
    mutationFn: ({ fanclubMembershipNumber, ...entry }: FormEventEntry) =>
      getFormEvent().formEventControllerApplyFormEvent(
        formId,
        { ...entry, ...(fanclubMembershipNumber && { fanclubMembershipNumber }) },
        ENCRYPTED_HEADERS,
      ),
  });
  return { postFormEvent };
}

/** Tells that the staff have seen the fan. */
export function usePutFormEventConfirm() {
  const { mutateAsync: putFormEventConfirm } = useMutation({
    mutationFn: ({ eventId, applicationId }: { eventId: Id; applicationId: number }) =>
      getFormEvent().formEventControllerConfirmFormEventApplication(eventId, applicationId),
  });
  return { putFormEventConfirm };
}
