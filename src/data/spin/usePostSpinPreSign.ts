import { useMutation } from '@tanstack/react-query';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { getSpin } from '@/domain/spin';
import { retrySpin } from './retrySpin';

const retry = retrySpin([
  TavioErrorDetailDtoCode.POINT_NOT_ENOUGH,
  TavioErrorDetailDtoCode.VOSSEL_OWNER_NOT_MATCH,
  TavioErrorDetailDtoCode.VOSSEL_NOT_TRANSFERABLE,
  TavioErrorDetailDtoCode.SPIN_NOT_AVAILABLE_FOR_VOSSEL,
]);

/** Opens a round for a card. Asked again for the same one, the server gives the same round. */
export const usePostSpinPreSign = () =>
  useMutation({ mutationFn: getSpin().spinControllerPreSign, retry });
