import type { ServerResponse } from 'node:http';

/** The app may run at another address than its API: in a phone's debug build, or behind Metro. */
export function answerPreflight(response: ServerResponse): void {
  response.writeHead(204, {
    'access-control-allow-origin': '*',
    'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
    'access-control-allow-headers':
      'appVersion, deviceId, accept-language, authorization, content-type, x-tavio-encrypted',
    'access-control-max-age': '600',
  });
  response.end();
}
