import { onSignOut } from '@/core/session';
import type { Vossel } from '@/domain/cards';
import type { SpinId } from '@/domain/spin';
import { SpinPrepareError } from './SpinPrepareError';

interface Loading {
  type: 'loading';
  selectedVossel: Vossel;
  /** The fan has just agreed to send the card. */
  confirmed: boolean;
}
export type SpinRoundStatus =
  | { type: 'idle' }
  | Loading
  | { type: 'success'; spinId: SpinId }
  | { type: 'error'; error: SpinPrepareError };

type Listener = (status: SpinRoundStatus) => void;

const IDLE: SpinRoundStatus = { type: 'idle' };

let running: Loading | undefined;
const screens = new Set<Listener>();

function tell(status: SpinRoundStatus): void {
  const newest = [...screens].at(-1);
  screens.forEach((listener) => listener(listener === newest ? status : IDLE));
}

/**
 * The one round that runs in the whole app. It goes on when its screen is closed; a screen that opens
 * meanwhile shows it, and learns of its end.
 */
export const runningRound = {
  isThere: () => running !== undefined,

  follow(listener: Listener): () => void {
    screens.add(listener);
    if (running) tell(running);
    return () => void screens.delete(listener);
  },

  /** Does nothing while another one runs. */
  async start(round: Omit<Loading, 'type'>, run: () => Promise<SpinId>): Promise<void> {
    if (running) return;
    const started: Loading = { type: 'loading', ...round };
    running = started;
    tell(started);
    const end = await run().then(
      (spinId): SpinRoundStatus => ({ type: 'success', spinId }),
      (cause: unknown): SpinRoundStatus => ({
        type: 'error',
        error:
          cause instanceof SpinPrepareError ? cause : new SpinPrepareError('unknown', { cause }),
      }),
    );
    // Whoever has signed in since knows nothing of it.
    if (running !== started) return;
    running = undefined;
    tell(end);
  },
};

onSignOut(() => (running = undefined));
