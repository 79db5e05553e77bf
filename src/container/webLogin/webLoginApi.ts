import { useMutation } from '@tanstack/react-query';
import { getUser } from '@/domain/user';

/** Asks for the one-time code with which the device that holds the ticket logs in as this user. */
export function usePostLoginByQR() {
  const { mutateAsync: loginByQR } = useMutation({
    mutationFn: async (body: { ticket: string }) =>
      (await getUser().userControllerIssueOtpForLoginQrTicket(body)).data,
    retry: false,
  });
  return { loginByQR };
}
