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

/** A slow phone draws a page so long after the answers have come. It must not ask again then. */
const JUST_READ_MS = 3000;

export const freshness = (refetchOnMount?: boolean) => ({
  staleTime: refetchOnMount ? JUST_READ_MS : undefined,
});
