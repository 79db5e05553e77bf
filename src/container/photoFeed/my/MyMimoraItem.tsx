/*
 * Draws one post as a grid cell: the picture, at most one overlay about its state, then likes and
 * labels. Three flags of the post are boiled down to which overlay and label apply, and blinding
 * outranks the other two. Later children are painted over earlier ones, so the gradient, the like
 * count and the labels lie above an overlay.
 */
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { tavioColors, tavioTypography, widthRatioForVossel } from '@/design-system/tokens';
import type { Post } from '@/domain/photoFeed';
import { formatBigNumbersWithDecimal } from '@/utils/numberFormat';
import { formatStringDate } from '@/utils/time';
import { PostPicture } from '../today/PostPicture';

interface MyMimoraItemProps {
  data: Post;
  onPress: () => void;
}

/** One of the fan's own posts, under what has become of it. One that nobody has kept can't be opened. */
export function MyMimoraItem({ data, onPress }: MyMimoraItemProps) {
  const { t } = useTranslation();
  const { isBlinded, isArchived, isExpired, totalLikeCount, createdAt } = data;
  // A blinded post doesn't carry the archive label, even if it is archived.
  const isKept = isArchived && !isBlinded;
  // Expired alone gives the overlay and disables the press. Expired and archived can be opened and
  // has its label, while expired and blinded shows the blinded overlay and can still be pressed.
  const isGone = isExpired && !isArchived && !isBlinded;
  return (
    <Pressable role="button" disabled={isGone} onPress={onPress} style={styles.cell}>
      <PostPicture post={data} hidingBlur={8} style={styles.picture} />
      {isBlinded && (
        <View style={[styles.layer, styles.hidden]}>
          <Text style={styles.state}>{t('MIMORA_MY_ITEM_OVERLAY_BLINDED')}</Text>
        </View>
      )}
      {isGone && (
        <View style={[styles.layer, styles.gone]}>
          <Text style={styles.state}>{t('MIMORA_MY_ITEM_OVERLAY_EXPIRED')}</Text>
        </View>
      )}
      <EdgeGradient position="top" height={48} color="#00000080" />
      <View style={styles.likes}>
        <Image source={assets.ICON_BEST_FAVORITE} alt="" style={styles.heart} />
        <Text style={tavioTypography.CaptionM12}>
          {formatBigNumbersWithDecimal(totalLikeCount)}
        </Text>
      </View>
      <View style={styles.labels}>
        {isKept && <Text style={[styles.label, styles.kept]}>Archive</Text>}
        <Text style={styles.label}>{formatStringDate(createdAt)}</Text>
      </View>
    </Pressable>
  );
}

/**
 * Overlays fill the cell, which clips them to its rounded corners. The gone layer appends 99 to a
 * colour token, hex for 153 of 255 or 60% opacity, so that token has to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  cell: {
    width: '100%',
    aspectRatio: widthRatioForVossel,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { flex: 1, borderRadius: 8 },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  hidden: { backgroundColor: tavioColors.Dim50Red500 },
  gone: { backgroundColor: `${tavioColors.Mono900}99` },
  state: { ...tavioTypography.SubtitleSB14, opacity: 0.5 },
  likes: {
    position: 'absolute',
    top: 6,
    left: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
  },
  heart: { width: 12, height: 12 },
  labels: { position: 'absolute', bottom: 6, left: 6, alignItems: 'flex-start', gap: 4 },
  label: {
    ...tavioTypography.CaptionM10,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: tavioColors.Dim70Mono800,
  },
  kept: { backgroundColor: '#6F2CFFB3' },
});
