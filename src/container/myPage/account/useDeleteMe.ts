import { useMutation } from '@tanstack/react-query';
import { isAccountGone, isOutage } from '@/core/api';
import { getUser } from '@/domain/user';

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
