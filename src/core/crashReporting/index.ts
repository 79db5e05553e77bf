import { maskSecrets } from '@/core/logger';
import { crashReporting } from '@/platform/crashReporting';
import type { CrashReporting } from '@/platform/crashReporting/contract';

/** The report's error: what a failed request says of itself may hold a token. */
function masked({ name, message, stack }: Error): Error {
  const copy = new Error(maskSecrets(message));
  return Object.assign(copy, { name, stack: stack && maskSecrets(stack) });
}

const handle: CrashReporting = {
  ...crashReporting,
  recordError: (error, tag) => crashReporting.recordError(masked(error), tag),
  log: (line) => crashReporting.log(maskSecrets(line)),
};

export const crashlytics = () => handle;

/** For whatever a component has thrown while it was drawn. */
export const recordCrash = (error: unknown): void =>
  handle.recordError(error instanceof Error ? error : new Error(String(error)));
