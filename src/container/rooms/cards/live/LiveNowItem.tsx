/*
 * Draws a broadcast as a square card and opens it on a press. The picture fills the card, a
 * gradient covers its lower part, and the label and the texts lie on top. A press runs onItemClick
 * through useOneAtATime, which also tells when to show the loading sign.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { PureLoading } from '@/design-system/overlays/loading';
import { tavioColors } from '@/design-system/tokens';
import type { LiveSessionItem } from '@/domain/liveSessions';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { LiveSessionInfoContainer } from './LiveSessionInfoContainer';
import { LiveStateLabel } from './LiveStateLabel';

interface LiveNowItemProps extends LiveSessionItem {
  /** The card is a square. */
  itemWidth: number;
  /** Ends once the broadcast is open, or has not been opened. */
  onItemClick: () => Promise<void>;
}

/** A broadcast that is on air. */
export function LiveNowItem({
  title,
  thumbnailUrl,
  channel,
  itemWidth,
  onItemClick,
}: LiveNowItemProps) {
  const [isOpening, open] = useOneAtATime(onItemClick);
  // Later children are painted over earlier ones, so the gradient must stand between the picture
  // and the texts. It is clear down to 0.6 of the height, which is 165 on a card of 275, and then
  // grows to full Mono800 at the bottom. Adding 00 for no opacity needs a colour written with six
  // hex digits.
  return (
    <Pressable
      role="button"
      onPress={() => void open()}
      style={({ pressed }) => [
        styles.card,
        { width: itemWidth, height: itemWidth },
        pressed && styles.pressed,
      ]}
    >
      <Picture
        source={thumbnailUrl}
        accessibilityLabel=""
        transition={150}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={[`${tavioColors.Mono800}00`, tavioColors.Mono800]}
        locations={[0.6, 1]}
        style={StyleSheet.absoluteFill}
      />
      <LiveStateLabel style={styles.label} />
      <View style={styles.info}>
        <LiveSessionInfoContainer title={title} channel={channel} />
      </View>
      {isOpening && <PureLoading />}
    </Pressable>
  );
}

/**
 * The hidden overflow cuts the picture and the gradient to the round corners. Left and right
 * together give the texts their width, so a long title wraps inside the card.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 12, backgroundColor: tavioColors.Mono750 },
  pressed: { opacity: 0.8 },
  label: { position: 'absolute', top: 12, left: 12 },
  info: { position: 'absolute', right: 12, bottom: 12, left: 12 },
});
