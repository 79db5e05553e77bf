import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { getHttpClient } from './httpClient';

export interface CancellableAnswer<Body> extends Promise<AxiosResponse<Body>> {
  cancel(): void;
}

/** Sends a request of the server's API operations. */
export function tavioHttpClient<Body = unknown>(
  request: AxiosRequestConfig,
): CancellableAnswer<Body> {
  const source = axios.CancelToken.source();
  const answer = getHttpClient().request<Body>({ ...request, cancelToken: source.token });
  return Object.assign(answer, {
    cancel: () => source.cancel('The query was cancelled by the query cache'),
  });
}
