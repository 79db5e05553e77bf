import {
  queryOptions,
  useQuery,
  type DefinedUseQueryResult,
  type QueryKey,
} from '@tanstack/react-query';
import { getLanguageHeader } from '@/core/api';
import { given, suspending, type CacheOptions } from './cacheOptions';
import { useCurrentArtistId } from './useCurrentArtistId';

export interface ArtistSuspenseQueryOptions<
  Params extends object,
  Body,
  Model,
> extends CacheOptions<Body> {
  queryKey: (params: NoInfer<Params> & { artistId: string }) => QueryKey;
  queryFnController: (
    params: Params,
    headers: ReturnType<typeof getLanguageHeader>,
  ) => Promise<{ data: Body }>;
  params?: Omit<NoInfer<Params>, 'artistId'>;
  select?: (body: Body) => Model;
  /** Whether the request names the artist. The key is given the artist in any case. */
  hasArtistIdQuery?: boolean;
}

/** What the cache is asked for one artist. */
export function artistQuery<Params extends object, Body, Model = Body>(
  {
    queryKey,
    queryFnController,
    params,
    select,
    hasArtistIdQuery = true,
    ...cacheOptions
  }: ArtistSuspenseQueryOptions<Params, Body, Model>,
  artistId: string,
) {
  const scoped = { ...params, artistId } as Params & { artistId: string };
  const request = hasArtistIdQuery ? scoped : ({ ...params } as Params);
  return queryOptions({
    ...given(cacheOptions),
    queryKey: queryKey(scoped),
    queryFn: async () => (await queryFnController(request, getLanguageHeader())).data,
    select,
  });
}

/** Reads something of the selected artist. The screen waits until the first answer is there. */
export function useArtistSuspenseQuery<Params extends object, Body, Model = Body>(
  options: ArtistSuspenseQueryOptions<Params, Body, Model>,
) {
  const artistId = useCurrentArtistId();
  return useQuery({
    ...suspending,
    ...artistQuery(options, artistId),
  }) as DefinedUseQueryResult<Model>;
}
