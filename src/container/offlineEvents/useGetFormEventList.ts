import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import type { FormEvent } from '@/domain/formEvents';
import { getFormEvent } from './formEventApi';

const resultOf = ({ result }: { result?: FormEvent[] }) => result ?? [];

/** The broadcasts of the selected artist. Every visit reads them anew. */
export function useGetFormEventList() {
  const { data: formEventList, refetch: refetchFormEventList } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.formEvent.list,
    queryFnController: getFormEvent().formEventControllerGetFormEvents,
    select: resultOf,
    staleTime: 0,
  });
  return { formEventList, refetchFormEventList };
}
