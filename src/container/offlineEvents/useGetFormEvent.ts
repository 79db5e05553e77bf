import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import type { FormEventApplication } from '@/domain/formEvents';
import type { Id } from '@/navigation/main/params/common';
import { getFormEvent } from './formEventApi';

// Every visit reads both anew: the participants may have been announced since.

export const formEventQuery = (formId: Id) =>
  queryOptions({
    queryKey: QUERY_KEYS.formEvent.detail({ formId }),
    queryFn: async () => (await getFormEvent().formEventControllerGetFormEvent(formId)).data.result,
    staleTime: 0,
  });

export const formEventResultQuery = (formId: Id) =>
  queryOptions({
    queryKey: QUERY_KEYS.formEvent.result({ formId }),
    queryFn: async () => {
      const operations = getFormEvent();
      const { data } = await operations.formEventControllerGetFormEventApplicationResult(formId);
      // Without an application the result is empty, in one way or another.
      return data.result?.id === undefined ? null : (data.result as FormEventApplication);
    },
    staleTime: 0,
  });

/** One broadcast. The screen waits for it. */
export function useGetFormEventById(formId: Id) {
  const { data: formEventDetail } = useSuspenseQuery(formEventQuery(formId));
  return { formEventDetail };
}

/** The fan's own application, or null when they are not among the participants. */
export function useGetFormEventResult(formId: Id) {
  const { data: formEventResult, refetch: refetchFormEventResult } = useSuspenseQuery(
    formEventResultQuery(formId),
  );
  return { formEventResult, refetchFormEventResult };
}
