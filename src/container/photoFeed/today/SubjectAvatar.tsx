/*
 * Shows the profile image of a post's subject as a circle, with padding over a light background
 * forming the ring.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { tavioColors } from '@/design-system/tokens';
import { subjectOf, type Post } from '@/domain/photoFeed';

interface SubjectAvatarProps {
  post: Post;
  /** With its ring. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Whom a post is about, in a ring. */
export const SubjectAvatar = ({ post, size = 32, style }: SubjectAvatarProps) => (
  <View style={[styles.ring, { width: size, height: size }, style]}>
    <Picture source={subjectOf(post).profileImage} accessibilityLabel="" style={styles.picture} />
  </View>
);

/**
 * The picture fills what the padding leaves: 28 across at the default size of 32. The radius of
 * 100 keeps both round up to a size of 200.
 */
const styles = StyleSheet.create({
  ring: { padding: 2, borderRadius: 100, backgroundColor: tavioColors.Mono0 },
  picture: { flex: 1, borderRadius: 100, backgroundColor: tavioColors.Mono700 },
});
