import { useMutation } from '@tanstack/react-query';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { spinApi } from '@/domain/spin';
import { serverCodeOf } from '../handleErrorResponse';
import { retrySpin } from './retrySpin';

const PICKED_BEFORE = [
  TavioErrorDetailDtoCode.SPIN_NO_IN_PROGRESS_TICKET,
  TavioErrorDetailDtoCode.SPIN_ALREADY_SELECTED,
];
const retry = retrySpin(PICKED_BEFORE, true);

/** Whether an earlier request has picked a card, and only its answer got lost. */
export const wasPickedBefore = (failure: unknown): boolean =>
  PICKED_BEFORE.some((code) => code === serverCodeOf(failure));

/** Picks one of the 16 cards. Any other failure also brings up the page's failure view. */
export const usePostSpinComplete = () =>
  useMutation({
    mutationFn: spinApi.postSpinComplete,
    retry,
    throwOnError: (failure) => !wasPickedBefore(failure),
  });
