/** Of the box that holds the bio, read or written. */
export const BIO_HEIGHT = 204;
