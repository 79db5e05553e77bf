import { Image } from 'expo-image';
import { IMAGE_CHANNEL_CONNECT, IMAGE_CHANNEL_CONNECT_PINK } from '@/design-system/assets/images';

interface ChannelMarkProps {
  size?: number;
  /** For fans who have joined the channel; the member's own mark is violet. */
  isPink?: boolean;
}

/** Says that somebody belongs to a member's channel. */
export const ChannelMark = ({ size = 12, isPink = false }: ChannelMarkProps) => (
  <Image
    source={isPink ? IMAGE_CHANNEL_CONNECT_PINK : IMAGE_CHANNEL_CONNECT}
    accessibilityLabel=""
    style={{ width: size, height: size }}
  />
);
