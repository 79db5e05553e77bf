import type { InternalAxiosRequestConfig } from 'axios';
import { tokenContainer } from '../../tokens';

export async function credentialInjectInterceptor(request: InternalAxiosRequestConfig) {
  const token = await tokenContainer.getToken();
  if (token) request.headers.set('Authorization', `Bearer ${token}`);
  else request.headers.delete('Authorization');
  return request;
}
