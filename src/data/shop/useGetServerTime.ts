import { useMutation } from '@tanstack/react-query';
import { getCommon } from '@/domain/shop';

/** Asks the server for its time, by which sales open and close. */
export function useGetServerTime() {
  const { mutateAsync: fetchServerTime } = useMutation({
    mutationFn: async () => (await getCommon().commonControllerServerTime()).data.serverTime,
  });
  return { fetchServerTime };
}
