/** Whose name or picture was pressed: the member's whose post it is, or a fan's. */
export type CommentProfile = { type: 'artist' } | { type: 'user'; id: number };
export type OnPressProfileImage = (profile: CommentProfile) => void;
