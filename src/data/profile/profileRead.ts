/** Whose profile is read. */
export interface ProfileRead {
  userId: number;
  /** Reads anew whenever a page shows it, however fresh the last answer is. */
  refetchOnMount?: boolean;
}

/** As the server is asked: a profile is always one within an artist. */
export interface ProfileParams {
  userId: number;
  artistId: string;
}

export const freshness = (refetchOnMount?: boolean) => ({
  staleTime: refetchOnMount ? 0 : undefined,
});
