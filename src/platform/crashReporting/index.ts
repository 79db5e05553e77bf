import { callService } from '../hosted/hostedService';
import type { CrashReporting } from './contract';

function send(operation: string, body: Record<string, unknown>) {
  callService('crash-reporting', operation, body).catch(() => undefined);
}

export const crashReporting: CrashReporting = {
  recordError: ({ name, message, stack }, tag) =>
    send('record-error', { name, message, stack, tag }),
  setUserId: (id) => send('set-user-id', { id }),
  setAttribute: (name, value) => send('set-attribute', { name, value }),
  log: (line) => send('log', { line }),
};
