import { wait } from '@/utils/wait';
import { shouldRetry } from '../queryClient';

const FIRST_PAUSE_MS = 1000;

/** Asks again, after longer and longer pauses, for as long as that may help. */
export async function untilAnswered<Answer>(
  ask: (tries: number) => Promise<Answer>,
  mayHelp: (tries: number, failure: unknown) => boolean = shouldRetry,
): Promise<Answer> {
  for (let tries = 0; ; tries += 1) {
    try {
      return await ask(tries);
    } catch (failure) {
      if (!mayHelp(tries, failure)) throw failure;
      await wait(FIRST_PAUSE_MS * 2 ** tries);
    }
  }
}
