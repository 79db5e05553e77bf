/** The art of each music album. */
export const albumCovers = ['mirage', 'aurora', 'first-light', 'harbour'] as const;
export type AlbumCover = (typeof albumCovers)[number];

export const coverPicture = (name: AlbumCover) => `/assets/albums/${name}.webp`;
/** The album as the object that one holds, 35 by 54. */
export const sleevePicture = (name: AlbumCover) => `/assets/albums/${name}-sleeve.webp`;
