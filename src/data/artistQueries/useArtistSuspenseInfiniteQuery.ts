import {
  infiniteQueryOptions,
  useInfiniteQuery,
  type DefinedUseInfiniteQueryResult,
  type InfiniteData,
  type QueryKey,
} from '@tanstack/react-query';
import { getLanguageHeader } from '@/core/api';
import { given, suspending, type CacheOptions } from './cacheOptions';
import { useCurrentArtistId } from './useCurrentArtistId';

export interface ArtistSuspenseInfiniteQueryOptions<
  Params extends object,
  Page,
  PageParam,
  Model,
> extends CacheOptions<InfiniteData<Page, PageParam>> {
  queryKey: (params: NoInfer<Params> & { artistId: string }) => QueryKey;
  queryFnController: (
    params: Params,
    headers: ReturnType<typeof getLanguageHeader>,
    pageParam: PageParam,
  ) => Promise<{ data: Page }>;
  params?: Omit<NoInfer<Params>, 'artistId'>;
  select?: (pages: InfiniteData<Page, PageParam>) => Model;
  initialPageParam: PageParam;
  /** The request parameter that says which page is meant. */
  nextPageParamName: string;
  /** What a page brings. One that brings nothing, or doesn't say, is the last. */
  itemsOf: (page: NoInfer<Page>) => readonly unknown[] | undefined;
  /** Nothing means that there is no further page. */
  getNextPageParam: (lastPage: Page, allPages: Page[]) => PageParam | undefined | null;
  /** For a list that also goes on above its first page. */
  getPreviousPageParam?: (firstPage: Page) => PageParam | undefined | null;
}

/** What the cache is asked for the pages of one artist's list. */
export function artistInfiniteQuery<
  Params extends object,
  Page,
  PageParam,
  Model = InfiniteData<Page, PageParam>,
>(
  {
    queryKey,
    queryFnController,
    params,
    select,
    initialPageParam,
    nextPageParamName,
    itemsOf,
    getNextPageParam,
    getPreviousPageParam,
    ...cacheOptions
  }: ArtistSuspenseInfiniteQueryOptions<Params, Page, PageParam, Model>,
  artistId: string,
) {
  const scoped = { ...params, artistId } as Params & { artistId: string };
  return infiniteQueryOptions({
    ...given(cacheOptions),
    queryKey: queryKey(scoped),
    queryFn: async ({ pageParam }) => {
      const request = { ...scoped, [nextPageParamName]: pageParam };
      return (await queryFnController(request, getLanguageHeader(), pageParam as PageParam)).data;
    },
    initialPageParam,
    getNextPageParam: (lastPage: Page, allPages: Page[]) =>
      itemsOf(lastPage)?.length ? getNextPageParam(lastPage, allPages) : undefined,
    getPreviousPageParam: (firstPage: Page) =>
      itemsOf(firstPage)?.length ? getPreviousPageParam?.(firstPage) : undefined,
    select,
  });
}

/** Reads a list of the selected artist page by page. The screen waits for the first page. */
export function useArtistSuspenseInfiniteQuery<
  Params extends object,
  Page,
  PageParam,
  Model = InfiniteData<Page, PageParam>,
>(options: ArtistSuspenseInfiniteQueryOptions<Params, Page, PageParam, Model>) {
  const artistId = useCurrentArtistId();
  return useInfiniteQuery({
    ...suspending,
    ...artistInfiniteQuery(options, artistId),
  }) as DefinedUseInfiniteQueryResult<Model>;
}
