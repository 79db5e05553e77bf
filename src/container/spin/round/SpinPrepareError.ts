import { isAxiosError } from 'axios';
import { serverCodeOf } from '@/data';
import type { SpinId } from '@/domain/spin';

export type SpinStep = 'confirm' | 'pre-sign' | 'transfer' | 'spin' | 'unknown';

interface Circumstances {
  cause?: unknown;
  /** Once the server has opened the round. */
  spinId?: SpinId;
  /** The card was to be sent, and is surely still the fan's. */
  hasCardStayed?: boolean;
}

function codeOf(cause: unknown): string {
  if (!isAxiosError(cause)) return 'unknown';
  return serverCodeOf(cause) ?? cause.response?.statusText ?? cause.message ?? 'unknown';
}

/** Why a round has stopped, and where. */
export class SpinPrepareError extends Error {
  override readonly name = 'SpinPrepareError';
  readonly code: string;
  readonly spinId?: SpinId;
  readonly hasCardStayed: boolean;

  constructor(
    readonly step: SpinStep,
    { cause, spinId, hasCardStayed = false }: Circumstances = {},
  ) {
    super(`prepareSpinRound Error. onStep: ${step}`);
    this.code = codeOf(cause);
    this.spinId = spinId;
    this.hasCardStayed = hasCardStayed;
  }
}
