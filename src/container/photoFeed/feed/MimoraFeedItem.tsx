/*
 * Draws one post over the whole page: the photo at the back, then a gradient, a pressable layer
 * across everything, and the names and controls on top. The order of these children matters, since
 * later ones lie above earlier ones: a button gets its own presses, and a tap beside it falls to
 * the layer, where tap waits for a second one. Both ways of liking end in onToggleLike with the
 * post from the props; no like is kept here, so the heart changes only when a changed post comes
 * in.
 */
import { memo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { assets } from '@/design-system/assets';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { useDebouncedPress } from '@/design-system/hooks/useDebouncedPress';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { isHidden, subjectOf, type Post } from '@/domain/photoFeed';
import { formatBigNumbersWithDecimal } from '@/utils/numberFormat';
import { SubjectAvatar } from '../today/SubjectAvatar';
import { useOpenOwner } from '../useOpenOwner';
import { PostImage } from './PostImage';

/**
 * The component is memoised and its props are compared by identity. A new post object or a new
 * callback renders the page again, even when its content is the same.
 */
interface MimoraFeedItemProps {
  post: Post;
  isInView: boolean;
  onToggleLike: (post: Post) => void;
  onPressMore: (post: Post) => void;
}

/** Two taps within this time are a double tap. */
const DOUBLE_TAP_MS = 300;

/** One post, as large as its page. A double tap anywhere likes it, or takes the like back. */
export const MimoraFeedItem = memo(function MimoraFeedItem({
  post,
  isInView,
  onToggleLike,
  onPressMore,
}: MimoraFeedItemProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { image, owner, isLikedPost, totalLikeCount } = post;
  const openOwner = useOpenOwner(owner);
  // Starting at -Infinity makes the first tap infinitely late, so it cannot pass for the second of
  // a pair. It is a ref because a tap alone changes nothing on screen and needs no render.
  const lastTapAt = useRef(-Infinity);
  // The focus would drag a neighbour into view.
  const tabIndex = isInView ? 0 : -1;
  const toggleLike = () => onToggleLike(post);
  // Only the heart button goes through this hook. A double tap calls toggleLike directly, as its
  // two presses come close together by nature and tap does its own timing.
  const pressLike = useDebouncedPress(toggleLike);

  const tap = () => {
    // This clock only runs forward, whereas Date.now can jump when the device's time is set, which
    // could make or miss a double tap.
    const now = performance.now();
    // Taps at 1000 and 1200 are 200 apart and toggle the like. Taps at 1000 and 1300 do not, since
    // 300 is not less than 300; the one at 1300 then becomes the first of a possible new pair.
    if (now - lastTapAt.current < DOUBLE_TAP_MS) toggleLike();
    else lastTapAt.current = now;
  };

  // The tap layer stays out of the focus order and of accessibility, because the labelled button
  // offers the same action there. The foot is lifted by the safe area plus 24: an inset of 34 puts
  // it 58 above the edge.
  return (
    <View role="article" style={styles.page}>
      <PostImage {...image} isHidden={isHidden(post)} isInView={isInView} />
      <EdgeGradient position="bottom" height={220} color="#00000080" />
      <Pressable accessible={false} tabIndex={-1} onPress={tap} style={StyleSheet.absoluteFill} />
      <View style={[styles.foot, { bottom: bottom + 24 }]}>
        <View style={styles.names}>
          <Text numberOfLines={1} style={tavioTypography.TitleSB20}>
            {subjectOf(post).title}
          </Text>
          <Pressable tabIndex={tabIndex} hitSlop={8} onPress={openOwner} style={styles.owner}>
            <Text numberOfLines={1} style={tavioTypography.BodyM14}>
              {`by ${owner.nickname}`}
            </Text>
          </Pressable>
        </View>
        <View style={styles.controls}>
          <SubjectAvatar post={post} size={40} />
          <Pressable
            role="button"
            tabIndex={tabIndex}
            aria-label={t('MIMORA_TAB_ARCHIVE_SUMMARY_BUTTON_LIKE')}
            aria-pressed={isLikedPost}
            hitSlop={8}
            onPress={() => pressLike()}
            style={styles.like}
          >
            <Image
              source={isLikedPost ? assets.ICON_FAVORITE_RED500 : assets.ICON_FAVORITE_OUTLINE}
              tintColor={tavioColors[isLikedPost ? 'Red500' : 'Mono0']}
              alt=""
              style={styles.icon}
            />
            <Text style={tavioTypography.CaptionR12}>
              {formatBigNumbersWithDecimal(totalLikeCount)}
            </Text>
          </Pressable>
          <Pressable
            role="button"
            tabIndex={tabIndex}
            aria-label={t('SHOW_MORE')}
            hitSlop={8}
            onPress={() => onPressMore(post)}
          >
            <Image source={assets.ICON_MORE} alt="" style={styles.icon} />
          </Pressable>
        </View>
      </View>
    </View>
  );
});

/**
 * foot, names and controls use box-none, so their empty stretches do not swallow taps meant for
 * the layer below. Without it, a double tap between the texts and the buttons would do nothing.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  foot: {
    position: 'absolute',
    left: 20,
    right: 16,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 16,
    pointerEvents: 'box-none',
  },
  names: { flex: 1, gap: 4, pointerEvents: 'box-none' },
  owner: { alignSelf: 'flex-start', maxWidth: '100%' },
  controls: { alignItems: 'center', gap: 20, pointerEvents: 'box-none' },
  like: { alignItems: 'center', gap: 4, minWidth: 40 },
  icon: { width: 28, height: 28 },
});
