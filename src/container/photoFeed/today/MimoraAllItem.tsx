/*
 * Draws a post as a grid cell with two targets: the picture with its subject's avatar opens the
 * post, and the nickname at the bottom opens the owner. The cell takes its width from the caller
 * and works out its height with a fixed ratio.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { heightRatioForVossel, tavioTypography } from '@/design-system/tokens';
import { subjectOf, type Post } from '@/domain/photoFeed';
import { useOpenOwner } from '../useOpenOwner';
import { PostPicture } from './PostPicture';
import { SubjectAvatar } from './SubjectAvatar';

interface MimoraAllItemProps {
  /** The cell's width. */
  size: number;
  data: Post;
  onPress: () => void;
}

/** One post in the grid. */
export function MimoraAllItem({ size, data, onPress }: MimoraAllItemProps) {
  const openOwner = useOpenOwner(data.owner);
  const { nickname } = data.owner;
  // The nickname comes after the picture's Pressable and not inside it, so it lies on top and
  // takes its own taps.
  return (
    <View role="article" style={{ width: size, height: size * heightRatioForVossel }}>
      <Pressable
        role="button"
        aria-label={`${subjectOf(data).title}, ${nickname}`}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      >
        <PostPicture post={data} shadeHeight={120} style={styles.picture} />
        <SubjectAvatar post={data} style={styles.subject} />
      </Pressable>
      <Pressable hitSlop={8} onPress={openOwner} style={styles.owner}>
        <Text numberOfLines={1} style={tavioTypography.SubtitleSB14}>
          {nickname}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * In a cell 160 wide, the nickname gets at most 136 before it is cut off.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, borderRadius: 12 },
  subject: { position: 'absolute', top: 10, left: 10 },
  owner: { position: 'absolute', bottom: 8, left: 12, maxWidth: '85%' },
});
