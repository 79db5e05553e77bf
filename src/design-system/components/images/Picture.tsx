import { Image, type ImageProps } from 'expo-image';
import { useMissingPicture } from './useMissingPicture';

interface PictureProps extends Omit<ImageProps, 'onError'> {
  isInView?: boolean;
}

/** A picture from the server. When it can't be read, it is tried again. */
export function Picture({ isInView, ...image }: PictureProps) {
  const { source } = image;
  const address = typeof source === 'object' && source && 'uri' in source ? source.uri : source;
  const { foundAt, onError } = useMissingPicture(
    typeof address === 'string' ? address : undefined,
    isInView,
  );
  return <Image key={foundAt} {...image} onError={onError} />;
}
