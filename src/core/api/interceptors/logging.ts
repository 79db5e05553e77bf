import { isAxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { MASK, NetworkLogger } from '../../logger';
import { API_HEADERS } from '../constant/CONSTANTS';

const holdsAny = (url: string | undefined, parts: string[]) =>
  parts.some((part) => url?.includes(part));

const isEncrypted = (request: InternalAxiosRequestConfig | undefined) =>
  request?.headers.get(API_HEADERS.TAVIO_ENCRYPTED) === API_HEADERS.TAVIO_ENCRYPTED_VALUE;

const isEmpty = (record: object | undefined) => !record || Object.keys(record).length === 0;

export const requestLoggingInterceptor =
  (leftOut: string[]) => (request: InternalAxiosRequestConfig) => {
    const { url, method, params, data, headers } = request;
    if (holdsAny(url, leftOut)) return request;
    const line = [
      '-->',
      !String(headers.get('Authorization')).includes('Bearer') && '🔓',
      isEncrypted(request) && '🔑',
      method?.toUpperCase(),
      url,
      !isEmpty(params) && JSON.stringify(params),
    ];
    const body = data === undefined ? '' : `\n${JSON.stringify(data)}`;
    NetworkLogger.info(line.filter(Boolean).join(' ') + body);
    return request;
  };

export const responseLoggingInterceptor =
  (brief: string[], leftOut: string[]) => (answer: AxiosResponse) => {
    const { url } = answer.config;
    if (holdsAny(url, leftOut)) return answer;
    const line = `<-- ${answer.status} ${url}`;
    if (holdsAny(url, brief)) {
      NetworkLogger.info(line);
      return answer;
    }
    const headers = ['Content-Type', 'Content-Length']
      .filter((name) => answer.headers[name.toLowerCase()])
      .map((name) => `${name}: ${answer.headers[name.toLowerCase()]}`);
    NetworkLogger.info([line, ...headers].join('\n'), answer.data);
    return answer;
  };

export function errorLoggingInterceptor(failure: unknown): never {
  if (isAxiosError(failure)) {
    const { config, response } = failure;
    const sent = config?.data && isEncrypted(config) ? MASK : (config?.data ?? '');
    const line = `<-- ${response?.status ?? ''} ${config?.url ?? ''}\nsendData: ${sent}`;
    NetworkLogger.error(line, ...(response ? [response.data] : []));
  } else {
    NetworkLogger.error('<-- unknown error', failure);
  }
  throw failure;
}
