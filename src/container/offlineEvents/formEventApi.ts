/*
 * Maps each form event operation to its HTTP method and path under one base URL. The functions
 * only describe and send requests; the hooks that call them unwrap the answers and handle
 * failures.
 */
import { tavioHttpClient } from '@/core/api';
import type {
  FormEvent,
  FormEventApplication,
  FormEventDetail,
  FormEventEntry,
} from '@/domain/formEvents';
import type { Id } from '@/navigation/main/params/common';

const FORM_EVENTS = '/bff/v3/form-events';

/** The server's operations on broadcasts that fans apply to attend. */
export const getFormEvent = () => ({
  formEventControllerGetFormEvents: (params: { artistId?: string }) =>
    tavioHttpClient<{ result: FormEvent[] }>({ method: 'GET', url: FORM_EVENTS, params }),
  formEventControllerGetFormEvent: (formId: Id) =>
    tavioHttpClient<{ result: FormEventDetail }>({
      method: 'GET',
      url: `${FORM_EVENTS}/${formId}`,
    }),
  // The answer may lack a result, hold null or hold only some of its fields. The query that calls
  // this turns a result without an id into null.
  formEventControllerGetFormEventApplicationResult: (formId: Id) =>
    tavioHttpClient<{ result?: Partial<FormEventApplication> | null }>({
      method: 'GET',
      url: `${FORM_EVENTS}/${formId}/applications/me`,
    }),
  // The caller's headers are spread last, so one with the same key would replace the content type
  // given here.
  formEventControllerApplyFormEvent: (
    formId: Id,
    data: FormEventEntry,
    headers: Record<string, string>,
  ) =>
    tavioHttpClient({
      method: 'POST',
      url: `${FORM_EVENTS}/${formId}/applications`,
      data,
      headers: { 'Content-Type': 'text/plain', ...headers },
    }),
  formEventControllerConfirmFormEventApplication: (formId: Id, applicationId: number) =>
    tavioHttpClient({
      method: 'PUT',
      url: `${FORM_EVENTS}/${formId}/applications/${applicationId}/confirm`,
    }),
});
