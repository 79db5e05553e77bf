import type { InternalAxiosRequestConfig } from 'axios';
import { tokenContainer } from '../../tokens';
import { LOGIN_PATH } from '../constant/CONSTANTS';

export async function credentialInjectInterceptor(request: InternalAxiosRequestConfig) {
  // A login says by itself whose it is.
  const token = request.url === LOGIN_PATH ? null : await tokenContainer.getToken();
  if (token) request.headers.set('Authorization', `Bearer ${token}`);
  else request.headers.delete('Authorization');
  return request;
}
