import { staticAsset } from '@/core/config';

const artistImage = (kind: string, artistName: string) => staticAsset(`${kind}-${artistName}.png`);

export const logoImageUrl = (artistName: string) => artistImage('logo-image', artistName);

/** The full-screen picture that greets the user in an artist's part of the app. */
export const switchImageUrl = (artistName: string) => artistImage('image-switch', artistName);
