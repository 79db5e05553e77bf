import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { serverCodeOf } from '@/data';
import { usePostSpin, usePostSpinAbort } from '@/data/spin';
import type { SpinId } from '@/domain/spin';
import { openSpinRounds } from './openSpinRounds';

const { SPIN_ALREADY_ABORTED, SPIN_RESULT_ALREADY_EXISTS } = TavioErrorDetailDtoCode;

/** Waits for the answer. The refusal that says "done before" is as good: its first answer got lost. */
async function done(answer: Promise<unknown>, before: TavioErrorDetailDtoCode): Promise<void> {
  try {
    await answer;
  } catch (failure) {
    if (serverCodeOf(failure) !== before) throw failure;
  }
}

/** The two ways out of an open round: the server spins, or gives it up. */
export function useEndSpinRound() {
  const { mutateAsync: postSpin } = usePostSpin();
  const { mutateAsync: postSpinAbort } = usePostSpinAbort();
  return {
    /** For a card that has reached the pool. */
    spin: async (spinId: SpinId) => {
      await done(postSpin({ spinId }), SPIN_RESULT_ALREADY_EXISTS);
      await openSpinRounds.remove(spinId);
    },
    /** Only for a card that surely stays with the fan. */
    abort: async (spinId: SpinId) => {
      await done(postSpinAbort({ spinId }), SPIN_ALREADY_ABORTED);
      await openSpinRounds.remove(spinId);
    },
  };
}
