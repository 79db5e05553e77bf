import { AxiosError, AxiosHeaders } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import * as logging from './index';

const lines: string[] = [];
let { AppLogger, EventLogger, LoggerConfig, NetworkLogger, streamLogger } = logging;

beforeEach(async () => {
  vi.useFakeTimers();
  vi.resetModules();
  ({ AppLogger, EventLogger, LoggerConfig, NetworkLogger, streamLogger } = await import('./index'));
  for (const method of ['log', 'warn', 'error'] as const) {
    vi.spyOn(console, method).mockImplementation((line: string) => lines.push(line));
  }
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function written(): string[] {
  vi.runAllTimers();
  return lines.splice(0).map((line) => line.replace(/^\d\d:\d\d:\d\d \| /, ''));
}

test('levels below the minimum and switched-off extensions print nothing, whatever their level', () => {
  AppLogger.debug('a');
  AppLogger.info('b');
  NetworkLogger.error('c');
  EventLogger.info('d');
  LoggerConfig.severity = 'trace';
  AppLogger.trace('e');
  LoggerConfig.severity = 'warn';
  AppLogger.info('f');
  AppLogger.warn('g');
  expect(written()).toEqual(['INFO | b', 'event | INFO | d', 'TRACE | e', 'WARN | g']);
});

test('a production build writes errors only', async () => {
  vi.stubGlobal('tavio', { settings: { public: { BUILD_ENV: 'PROD', TAVIO_WEB_URL: '-' } } });
  vi.resetModules();
  const production = await import('./index');
  vi.unstubAllGlobals();
  production.AppLogger.warn('a');
  production.AppLogger.error('b');
  expect(written()).toEqual(['ERROR | b']);
});

test('extensions are switched while the app runs', () => {
  LoggerConfig.toggleExtension('network');
  LoggerConfig.toggleExtension('event');
  NetworkLogger.info('a');
  EventLogger.info('b');
  LoggerConfig.toggleExtension('event');
  expect(LoggerConfig.enabledExtensions).toEqual(['network', 'event']);
  expect(written()).toEqual(['network | INFO | a']);
});

test('the callback for other clients ignores levels that are not ours', () => {
  const log = streamLogger(EventLogger);
  log('info', 'a', 1);
  log('toString', 'b');
  log('verbose', 'c');
  expect(written()).toEqual(['event | INFO | a 1']);
});

test('lines are written later, in call order, with the values of the call', () => {
  const record: Record<string, unknown> = { n: 1n };
  record.self = record;
  AppLogger.info('first', record);
  AppLogger.error('second', undefined, null);
  record.n = 2n;
  expect(lines).toEqual([]);
  expect(written()).toEqual([
    'INFO | first {"n":"1","self":"[repeated]"}',
    'ERROR | second undefined null',
  ]);
});

test('no credential reaches the console', () => {
  const request = {
    url: '/users',
    headers: new AxiosHeaders({ Authorization: 'Bearer SECRET' }),
    data: '{"refreshToken":"SECRET","note":"the whole body"}',
  };
  const failure = new AxiosError('Request failed', 'ERR_NETWORK', request);
  const values = [
    failure,
    { failure },
    { request },
    {
      accessToken: 'SECRET',
      nested: [{ token: 'SECRET' }],
      body: JSON.stringify({ otp: 'SECRET' }),
    },
    'https://shop.test/login/app-to-web?token=SECRET&a=1',
    { email: 'a@b.test', code: '123456' },
    { otp: 123456 },
  ];
  values.forEach((value) => AppLogger.error(value));
  AppLogger.error('kept', { code: 'NOT_FOUND', tokenId: '12', key: 'k' });
  const output = written();
  expect(output).toHaveLength(8);
  expect(output.join('\n')).not.toMatch(/SECRET|123456/);
  expect(output[0]! + output[1]!).not.toContain('the whole body');
  expect(output[4]).toContain('?token=***&a=1');
  expect(output[7]).toBe('ERROR | kept {"code":"NOT_FOUND","tokenId":"12","key":"k"}');
});
