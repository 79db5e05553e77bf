import { Pressable, StyleSheet } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { tavioColors } from '@/design-system/tokens';

interface NoticeImageProps {
  url: string;
  label: string;
  /** Width divided by height; unknown until the picture has been loaded. */
  aspectRatio?: number;
  onMeasured: (aspectRatio: number) => void;
  onPress: () => void;
}

/** A picture of a notice, whole and as wide as the page. */
export const NoticeImage = ({
  url,
  label,
  aspectRatio = 1,
  onMeasured,
  onPress,
}: NoticeImageProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={styles.frame}>
    <Picture
      source={url}
      contentFit="contain"
      accessibilityLabel=""
      onLoad={({ source: { width, height } }) => {
        if (width > 0 && height > 0) onMeasured(width / height);
      }}
      style={{ width: '100%', aspectRatio }}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: 12, backgroundColor: tavioColors.Mono800 },
});
