import {
  AxiosError,
  getAdapter,
  isAxiosError,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { TIME_LIMIT } from '@/utils/timeLimit';

function limitOf({ method, data }: InternalAxiosRequestConfig): number {
  // Whatever else the app sends is text by now.
  if (data && typeof data !== 'string') return TIME_LIMIT.uploading;
  return method === 'get' ? TIME_LIMIT.reading : TIME_LIMIT.acting;
}

/** A network that wants a login of its own, or a gateway, may answer with a page in the server's place. */
const isWebPage = ({ headers }: AxiosResponse) =>
  String(headers['content-type']).startsWith('text/html');

/** Sends a request, which is lost when nobody answers in time. Its caller may give it a `timeout`. */
export async function sendWithinTime(request: InternalAxiosRequestConfig) {
  request.timeout ||= limitOf(request);
  const sentAt = Date.now();
  try {
    const answer = await getAdapter(['xhr', 'http'])(request);
    if (isWebPage(answer)) throw new AxiosError('Not the server', AxiosError.ERR_NETWORK, request);
    return answer;
  } catch (failure) {
    const isLate = Date.now() - sentAt >= request.timeout;
    // Phones report it like a connection that broke.
    if (isLate && isAxiosError(failure) && !failure.response) failure.code = AxiosError.ETIMEDOUT;
    throw failure;
  }
}
