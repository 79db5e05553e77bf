import { useMutation } from '@tanstack/react-query';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { spinApi } from '@/domain/spin';
import { retrySpin } from './retrySpin';

const { BAD_REQUEST, SPIN_RESULT_ALREADY_EXISTS } = TavioErrorDetailDtoCode;
const retry = retrySpin([BAD_REQUEST, SPIN_RESULT_ALREADY_EXISTS], true);

/** Has the server spin, once the card has reached the pool. */
export const usePostSpin = () => useMutation({ mutationFn: spinApi.postSpin, retry });
