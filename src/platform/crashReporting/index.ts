import { createReporter } from '../hosted/reporter';
import type { CrashReporting } from './contract';

const send = createReporter('crash-reporting');

export const crashReporting: CrashReporting = {
  recordError: ({ name, message, stack }, tag) =>
    send('record-error', { name, message, stack, tag }),
  setUserId: (id) => send('set-user-id', { id }),
  setAttribute: (name, value) => send('set-attribute', { name, value }),
  log: (line) => send('log', { line }),
};
