import type { AxiosProgressEvent } from 'axios';
import { getHttpClient } from '@/core/api';
import { AppLogger } from '@/core/logger';
import type { EventReward } from '@/domain/eventRewards';
import { shell } from '@/platform/shell';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { eventReader } from './eventStream';

const STREAM = '/bff/v3/event-stream';
const CHANNEL = 'event-reward';
/** As long as a timer can run. */
const NO_TIME_LIMIT = 2 ** 31 - 1;
const PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

/** The server ends every stream of the channel, so the next one waits until that is over. */
let closing: Promise<unknown> = Promise.resolve();

function closeChannel(): void {
  closing = getHttpClient()
    .delete(`${STREAM}/channels/${CHANNEL}`, { timeout: TIME_LIMIT.reading })
    .catch((error: unknown) => AppLogger.warn('Failed to close SSE channel', error));
}

function rewardsIn(data: string): EventReward[] {
  try {
    const { reward } = JSON.parse(data) as { reward?: unknown };
    return Array.isArray(reward) ? (reward as EventReward[]) : [];
  } catch (error) {
    AppLogger.warn('Failed to parse SSE data payload', error);
    return [];
  }
}

/** Ends with the stream. */
async function readStream(signal: AbortSignal, onText: (text: string) => void): Promise<void> {
  const { data } = await getHttpClient().get<string>(STREAM, {
    params: { channel: CHANNEL },
    headers: { Accept: 'text/event-stream' },
    responseType: 'text',
    timeout: NO_TIME_LIMIT,
    signal,
    onDownloadProgress: ({ event }: AxiosProgressEvent) => {
      const { status, responseText } = (event as { target: XMLHttpRequest }).target;
      // A refusal has a text as well.
      if (status === 200) onText(responseText);
    },
  });
  onText(data);
}

/**
 * Calls back with each batch of rewards that the fan is given, until the returned function is called. A
 * stream that has ended or broken off is opened again, after failures ever later.
 */
export function listenForRewards(onRewards: (batch: EventReward[]) => void): () => void {
  let request = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let hasOpened = false;
  let failures = 0;

  const open = async () => {
    clearTimeout(timer);
    request.abort();
    const { signal } = (request = new AbortController());
    await closing;
    if (signal.aborted) return;
    hasOpened = true;
    const read = eventReader((data) => {
      const batch = rewardsIn(data);
      if (batch.length > 0) onRewards(batch);
    });
    try {
      await readStream(signal, (text) => {
        if (signal.aborted) return;
        failures = 0;
        read(text);
      });
    } catch (error) {
      if (signal.aborted) return;
      AppLogger.warn('SSE connection error', error);
      failures += 1;
    }
    if (signal.aborted) return;
    const pause = Math.min(PAUSE_MS * 2 ** failures, LONGEST_PAUSE_MS);
    timer = setTimeout(() => void open(), pause);
  };

  void open();
  // Behind other apps a connection may have broken without a word.
  let last = shell.appState();
  const stopWatching = shell.onAppState((state) => {
    if (state === 'active' && last !== 'active') void open();
    last = state;
  });

  return () => {
    stopWatching();
    clearTimeout(timer);
    request.abort();
    if (hasOpened) closeChannel();
  };
}
