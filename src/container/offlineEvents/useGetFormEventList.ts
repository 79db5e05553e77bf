/*
 * Reads the broadcasts through the query helper for the selected artist and hands out the list
 * with its refetch function.
 */
import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import type { FormEvent } from '@/domain/formEvents';
import { mapWhole, withParts } from '@/domain/wholeRecords';
import { getFormEvent } from './formEventApi';

/**
 * Defined outside the hook, so select keeps the same identity between renders. The id is the part
 * asked of each event, and the list screen needs it to open the form.
 */
const resultOf = ({ result }: { result?: FormEvent[] }) =>
  mapWhole(result, (event) => withParts(event, 'id'));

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
