/** The member of a broadcast has liked one of the viewer's own messages. */
export interface ArtistLike {
  /** The message's; two likes of one message have the same. */
  id: string;
  text: string;
  /** The viewer's own. */
  nickname: string;
  profileImage?: string;
}
