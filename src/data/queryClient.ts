import { focusManager, isCancelledError, onlineManager, QueryClient } from '@tanstack/react-query';
import { AxiosError, isAxiosError, isCancel } from 'axios';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { reachability } from '@/platform/reachability';
import { shell } from '@/platform/shell';

/** How long an answer counts as new, where nothing else is said. */
export const FRESH_FOR_MS = 300_000;
export const MAX_RETRIES = 3;

/** Only what may go better next time: no answer, a fault of the server, or a locked record. */
export function shouldRetry(retryCount: number, failure: unknown): boolean {
  if (retryCount >= MAX_RETRIES || isCancel(failure) || isCancelledError(failure)) return false;
  if (!isAxiosError<{ error?: { code?: string } }>(failure)) return false;
  const { response, code } = failure;
  // A new connection may help where the old one went silent. A screen that waits for a silent server,
  // however, has to say so at some time.
  if (code === AxiosError.ETIMEDOUT) return retryCount === 0;
  if (!response || response.status >= 500) return true;
  const { CONCURRENT_REQUEST_LOCKED } = TavioErrorDetailDtoCode;
  return response.status === 409 && response.data?.error?.code === CONCURRENT_REQUEST_LOCKED;
}

// Without a network, requests fail and say so. The cache's own mode would let them hang instead.
const networkMode = 'always';

/** A phone has no window whose events the cache could follow. What is old is read again on return. */
function followPhone(): void {
  focusManager.setEventListener((setFocused) =>
    shell.onAppState((state) => setFocused(state === 'active')),
  );
  onlineManager.setEventListener((setOnline) =>
    reachability.onChange(() => setOnline(reachability.isConnected() !== false)),
  );
}

function createQueryClient(): QueryClient {
  followPhone();
  return new QueryClient({
    defaultOptions: {
      queries: { staleTime: FRESH_FOR_MS, retry: shouldRetry, networkMode },
      mutations: { networkMode },
    },
  });
}

let queryClient: QueryClient | undefined;

/** The one cache of server data. */
export const getQueryClient = (): QueryClient => (queryClient ??= createQueryClient());
