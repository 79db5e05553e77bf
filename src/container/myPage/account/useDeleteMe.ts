import { useMutation } from '@tanstack/react-query';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { isOutage } from '@/core/api';
import { serverCodeOf } from '@/data';
import { getUser } from '@/domain/user';

const { USER_NOT_FOUND, USER_DELETED } = TavioErrorDetailDtoCode;

/**
 * Whether the server has said, on the way of renewing the session, that there is no such account. That
 * the session is over would prove nothing.
 */
function isAccountGone(failure: unknown): boolean {
  if (!(failure instanceof Error)) return false;
  const code = serverCodeOf(failure);
  return code === USER_NOT_FOUND || code === USER_DELETED || isAccountGone(failure.cause);
}

async function deleteAccount() {
  try {
    return (await getUser().userControllerDeleteUser()).data;
  } catch (failure) {
    if (isAccountGone(failure)) return undefined;
    if (!isOutage(failure)) throw failure;
    // The answer may have got lost on its way back.
    const isGone = await getUser()
      .userControllerGetMe()
      .then(() => false, isAccountGone);
    if (!isGone) throw failure;
    return undefined;
  }
}

/** Ends when the account is deleted, by this request or before. */
export function useDeleteMe() {
  const { mutateAsync: deleteMe } = useMutation({ mutationFn: deleteAccount });
  return { deleteMe };
}
