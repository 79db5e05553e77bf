/** A notice that the member shows to the viewers of their broadcast. */
export interface LiveSessionNotice {
  /** Kept and compared as it comes. */
  id: string | number;
  artistMemberId: string | number;
  content: string;
  /** ISO 8601 */
  createdAt?: string;
}
