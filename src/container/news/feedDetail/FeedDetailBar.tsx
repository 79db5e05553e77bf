/*
 * Lays a bar over the pictures of an opened post, with the like button on the left and the link
 * and save buttons on the right. It has no state of its own: the detail view model is handed in
 * whole, and each press calls one of its handlers.
 */
import { Image, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { assets } from '@/design-system/assets';
import { LikeButton } from '@/design-system/components/buttons';
import { tavioColors } from '@/design-system/tokens';
import type { useNewsFeedDetailViewModel } from './useNewsFeedDetailViewModel';

interface FeedDetailBarProps {
  /**
   * Taken from what the hook returns, so a handler renamed there no longer compiles here.
   */
  post: ReturnType<typeof useNewsFeedDetailViewModel>;
}

/** What a fan can do with the post, over its pictures. */
export function FeedDetailBar({ post }: FeedDetailBarProps) {
  const { t } = useTranslation();
  // Keeps the bar 20 above the safe area: an inset of 34 puts it at 54.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { bottom: bottom + 20 }]}>
      <LikeButton
        isLiked={post.localIsLiked}
        count={post.isLikedLocalCount}
        heartColor="Mono0"
        countColor="Mono0"
        onPress={() => void post.onPressLikeButton()}
      />
      <View style={styles.right}>
        {post.externalLink ? (
          <IconButton
            role="link"
            icon={assets.ICON_EXTERNAL_LINK}
            onPress={post.onPressLinkButton}
          />
        ) : null}
        <IconButton
          role="button"
          label={t('SAVE')}
          icon={assets.ICON_DOWNLOAD}
          onPress={() => void post.handleOnClickSaveIcon()}
        />
      </View>
    </View>
  );
}

interface IconButtonProps {
  role: 'button' | 'link';
  label?: string;
  icon: ImageSourcePropType;
  onPress: () => void;
}

const IconButton = ({ role, label, icon, onPress }: IconButtonProps) => (
  <Pressable role={role} aria-label={label} hitSlop={12} onPress={onPress}>
    <Image source={icon} tintColor={tavioColors.Mono0} alt="" style={styles.icon} />
  </Pressable>
);

/**
 * The gap of 24 is twice the hitSlop of 12, so the touch areas of the two icons meet without
 * overlapping. With box-none, touches between the buttons reach the pictures below.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 20,
    right: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  right: { flexDirection: 'row', gap: 24 },
  icon: { width: 20, height: 20 },
});
