import { Image } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { tavioColors } from '@/design-system/tokens';
import { subjectOf, type Post } from '@/domain/photoFeed';

interface SubjectAvatarProps {
  post: Post;
  style?: StyleProp<ViewStyle>;
}

/** Whom a post is about, in a ring. */
export const SubjectAvatar = ({ post, style }: SubjectAvatarProps) => (
  <View style={[styles.ring, style]}>
    <Image source={subjectOf(post).profileImage} accessibilityLabel="" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  ring: { width: 32, padding: 2, borderRadius: 16, backgroundColor: tavioColors.Mono0 },
  picture: { width: 28, height: 28, borderRadius: 14, backgroundColor: tavioColors.Mono700 },
});
