import { AxiosError, getAdapter, isAxiosError, type InternalAxiosRequestConfig } from 'axios';
import { TIME_LIMIT } from '@/utils/timeLimit';

function limitOf({ method, data }: InternalAxiosRequestConfig): number {
  // Whatever else the app sends is text by now.
  if (data && typeof data !== 'string') return TIME_LIMIT.uploading;
  return method === 'get' ? TIME_LIMIT.reading : TIME_LIMIT.acting;
}

/** Sends a request, which is lost when nobody answers in time. Its caller may give it a `timeout`. */
export async function sendWithinTime(request: InternalAxiosRequestConfig) {
  request.timeout ||= limitOf(request);
  const sentAt = Date.now();
  try {
    return await getAdapter(['xhr', 'http'])(request);
  } catch (failure) {
    const isLate = Date.now() - sentAt >= request.timeout;
    // Phones report it like a connection that broke.
    if (isLate && isAxiosError(failure) && !failure.response) failure.code = AxiosError.ETIMEDOUT;
    throw failure;
  }
}
