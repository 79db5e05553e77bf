export type { ArtistLike } from './ArtistLike';
export { ArtistLikeAnimation } from './ArtistLikeAnimation';
export { ArtistLikeRevelLottie } from './ArtistLikeRevelLottie';
export { LiveSessionArtistLikeButton } from './LiveSessionArtistLikeButton';
export { LiveSessionNotificationButton } from './LiveSessionNotificationButton';
