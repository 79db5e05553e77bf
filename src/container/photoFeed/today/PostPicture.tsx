import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { tavioColors } from '@/design-system/tokens';
import { isHidden, type Post } from '@/domain/photoFeed';

/** Strong enough that nobody can tell what the picture shows. */
const HIDING_BLUR = 24;

interface PostPictureProps {
  post: Post;
  /** How far up from its foot it is darkened, for what is written there. */
  shadeHeight?: number;
  /** Of a picture that nobody may see clearly. */
  hidingBlur?: number;
  style?: StyleProp<ViewStyle>;
}

/** A post's small picture in a frame. */
export const PostPicture = ({
  post,
  shadeHeight = 0,
  hidingBlur = HIDING_BLUR,
  style,
}: PostPictureProps) => (
  <View style={[styles.frame, style]}>
    <Picture
      source={post.image.thumbnail}
      recyclingKey={String(post.id)}
      blurRadius={isHidden(post) ? hidingBlur : 0}
      accessibilityLabel=""
      style={StyleSheet.absoluteFill}
    />
    {shadeHeight > 0 && (
      <LinearGradient
        colors={['#00000000', '#00000080']}
        style={[styles.shade, { height: shadeHeight }]}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: tavioColors.Mono700,
    backgroundColor: tavioColors.Mono800,
  },
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});
