import type { AxiosRequestHeaders, InternalAxiosRequestConfig } from 'axios';
import { API_HEADERS } from '../constant/CONSTANTS';
import { encryptText } from '../encryptText';

function encryptBody(body: string | undefined, headers: AxiosRequestHeaders) {
  const isWanted = headers.get(API_HEADERS.TAVIO_ENCRYPTED) === API_HEADERS.TAVIO_ENCRYPTED_VALUE;
  if (!isWanted || !body) return body;
  headers.setContentType('text/plain');
  return encryptText(body);
}

/** Encrypts the body when the request leaves, after it has become text. */
export function conditionalEncryptionInterceptor(request: InternalAxiosRequestConfig) {
  // A list of its own: the given one is shared by all requests.
  request.transformRequest = [request.transformRequest ?? [], encryptBody].flat();
  return request;
}
