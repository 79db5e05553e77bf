import { useEffect, useState } from 'react';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { BuildConfig } from '@/core/config';
import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_BOOLEAN, ASYNC_STORAGE_KEY, getLocalAsyncStorageData } from '@/core/storage';
import { useCurrentArtistId } from '@/data';
import { refreshSpinTickets, usePostSpinPreSign } from '@/data/spin';
import type { Vossel } from '@/domain/cards';
import type { SpinId } from '@/domain/spin';
import { TransactionOutcomeUnknownError, useAGWClient } from '@/wallet';
import { isInPool } from './isInPool';
import { alone, openSpinRounds } from './openSpinRounds';
import { runningRound, type SpinRoundStatus } from './runningRound';
import { SpinPrepareError } from './SpinPrepareError';
import { useEndSpinRound } from './useEndSpinRound';

const ASK_NO_MORE = ASYNC_STORAGE_KEY.IsSpinVosselSendDialogDoNotShow;

const UNFIT_CARD: string[] = [
  TavioErrorDetailDtoCode.VOSSEL_OWNER_NOT_MATCH,
  TavioErrorDetailDtoCode.VOSSEL_NOT_TRANSFERABLE,
  TavioErrorDetailDtoCode.SPIN_NOT_AVAILABLE_FOR_VOSSEL,
];

/** Whether there is no use in trying again with the same card. */
const isCardGone = (error: unknown): boolean =>
  error instanceof SpinPrepareError && error.step === 'pre-sign'
    ? UNFIT_CARD.includes(error.code)
    : !(error instanceof SpinPrepareError && error.hasCardStayed);

/**
 * Gives a card away for a spin: the server opens a round for it, the card goes to the pool, and the server
 * spins. From the first step that could lose the card until the last, the round is noted on the phone.
 */
export function usePrepareSpinRound({ onCardGone }: { onCardGone: () => void }) {
  const artistId = useCurrentArtistId();
  const { mutateAsync: preSign } = usePostSpinPreSign();
  const { handleSendVossel } = useAGWClient();
  const { spin, abort } = useEndSpinRound();
  const [status, setStatus] = useState<SpinRoundStatus>({ type: 'idle' });
  useEffect(() => runningRound.follow(setStatus), []);

  async function openRound(usedTokenId: number): Promise<SpinId> {
    try {
      const { spinId } = (await preSign({ usedTokenId })).data;
      if (spinId) return spinId;
    } catch (cause) {
      throw new SpinPrepareError('pre-sign', { cause });
    }
    throw new SpinPrepareError('pre-sign');
  }

  /** Ends when the card is in the pool. */
  async function send(tokenId: number, spinId: SpinId): Promise<void> {
    let isOnlyAttempt = true;
    try {
      isOnlyAttempt = !(await openSpinRounds.add({ spinId, tokenId }));
      await handleSendVossel({
        vosselTokenId: tokenId,
        toAddress: BuildConfig.SPIN_POOL_WALLET_ADDRESS,
      });
    } catch (cause) {
      AppLogger.error('A card was not sent to the spin pool', cause);
      if (await isInPool(tokenId).catch(() => false)) return;
      // While a transaction may still go through, giving the round up would cost the fan the card.
      const hasCardStayed = isOnlyAttempt && !(cause instanceof TransactionOutcomeUnknownError);
      if (hasCardStayed) await abort(spinId).catch((failure) => AppLogger.error(failure));
      throw new SpinPrepareError('transfer', { cause, spinId, hasCardStayed });
    }
  }

  async function giveAway(tokenId: number): Promise<SpinId> {
    const spinId = await openRound(tokenId);
    try {
      await send(tokenId, spinId);
      await spin(spinId).catch((cause: unknown) => {
        throw new SpinPrepareError('spin', { cause, spinId });
      });
    } finally {
      void refreshSpinTickets(artistId);
    }
    return spinId;
  }

  async function run({ tokenId }: Vossel, confirmed: boolean): Promise<SpinId> {
    const isAgreed =
      confirmed || (await getLocalAsyncStorageData(ASK_NO_MORE)) === ASYNC_STORAGE_BOOLEAN.TRUE;
    if (!isAgreed) throw new SpinPrepareError('confirm');
    return alone(() => giveAway(tokenId)).catch((error: unknown) => {
      if (isCardGone(error)) onCardGone();
      throw error;
    });
  }

  return {
    status,
    prepareSpinRound: (selectedVossel: Vossel, confirmed: boolean): void =>
      void runningRound.start({ selectedVossel, confirmed }, () => run(selectedVossel, confirmed)),
  };
}
