import { useMutation } from '@tanstack/react-query';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { spinApi } from '@/domain/spin';
import { retrySpin } from './retrySpin';

const { SPIN_ALREADY_ABORTED, SPIN_NOT_READY } = TavioErrorDetailDtoCode;
const retry = retrySpin([SPIN_ALREADY_ABORTED, SPIN_NOT_READY]);

/** Ends a round whose card has stayed with the user. */
export const usePostSpinAbort = () => useMutation({ mutationFn: spinApi.postSpinAbort, retry });
