export const LARGEST_SIDE = 4096;
/** 0 to 1. */
export const QUALITY = 0.9;
/** The phone's own name for a photo tells when it was taken. */
export const NAME = 'photo.jpg';
