import { create, type AxiosInstance, type AxiosResponse } from 'axios';
import { device } from '@/platform/device';
import { BuildConfig } from '../config';
import { conditionalEncryptionInterceptor } from './interceptors/conditionalEncryption';
import { credentialClearInterceptor } from './interceptors/credentialClear';
import { credentialInjectInterceptor } from './interceptors/credentialInject';
import { credentialRefreshInterceptor } from './interceptors/credentialRefresh';
import {
  errorLoggingInterceptor,
  requestLoggingInterceptor,
  responseLoggingInterceptor,
} from './interceptors/logging';
import { responseDelayInterceptor } from './interceptors/responseDelay';
import { getLanguageHeader } from './languageHeader';
import { sendWithinTime } from './sendWithinTime';

const RESPONSE_DELAY_MS = 10_000;

const identityResponseInterceptor = (answer: AxiosResponse) => answer;

function createHttpClient(): AxiosInstance {
  const client = create({
    baseURL: BuildConfig.TAVIO_API_URL,
    headers: {
      appVersion: device.appVersion,
      deviceId: device.deviceId,
      ...getLanguageHeader(),
    },
    adapter: sendWithinTime,
  });
  const { request, response } = client.interceptors;

  // The step added last acts first: bearer, log, encryption.
  request.use(conditionalEncryptionInterceptor);
  request.use(requestLoggingInterceptor([]));
  request.use(credentialInjectInterceptor);

  if (BuildConfig.BUILD_ENV === 'DEV') {
    response.use(responseDelayInterceptor([], RESPONSE_DELAY_MS));
  }
  response.use(identityResponseInterceptor, credentialClearInterceptor(client));
  response.use(identityResponseInterceptor, credentialRefreshInterceptor(client));
  response.use(responseLoggingInterceptor([], []), errorLoggingInterceptor);
  return client;
}

let sharedClient: AxiosInstance | undefined;

/** The client that every request to the app's server goes through. */
export const getHttpClient = (): AxiosInstance => (sharedClient ??= createHttpClient());

/** The next request builds a new client, with the language of that moment. */
export function resetHttpClient(): void {
  sharedClient = undefined;
}
