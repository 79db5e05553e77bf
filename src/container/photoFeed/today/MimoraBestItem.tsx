/*
 * Draws one ranked post as a pressable card: the picture at the back, then the subject's avatar,
 * the like count and the rank over it. The card holds no state. It takes everything from the post
 * it is given and hands presses to its parent. The rank is an SVG numeral, because it needs an
 * outline that plain text here does not give it.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Text as SvgText } from 'react-native-svg';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { subjectOf, type BestMimora } from '@/domain/photoFeed';
import { formatBigNumbersWithDecimal } from '@/utils/numberFormat';
import { BEST_ITEM } from './mimoraSizes';
import { PostPicture } from './PostPicture';
import { SubjectAvatar } from './SubjectAvatar';

interface MimoraBestItemProps {
  data: BestMimora;
  onPress: () => void;
}

/** One of the best posts, with its rank over the corner. */
export const MimoraBestItem = ({ data, onPress }: MimoraBestItemProps) => (
  <Pressable
    role="button"
    aria-label={`${data.rank}, ${subjectOf(data).title}`}
    onPress={onPress}
    style={styles.frame}
  >
    <PostPicture post={data} shadeHeight={60} style={styles.picture} />
    <SubjectAvatar post={data} style={styles.subject} />
    <View style={styles.likes}>
      <Image source={assets.ICON_BEST_FAVORITE} alt="" style={styles.heart} />
      <Text style={tavioTypography.CaptionM12}>
        {formatBigNumbersWithDecimal(data.totalLikeCount)}
      </Text>
    </View>
    <Rank rank={data.rank} />
  </Pressable>
);

/**
 * Side of the square the numeral is drawn in. The anchor at x 61, y 60 lies just inside its lower
 * right corner, so a change here must move that point too.
 */
const BOX = 62;
const { fontFamily, fontWeight } = tavioTypography.NumB60;

function Rank({ rank }: { rank: number }) {
  // Both layers below spread these same values, which keeps outline and fill exactly on top of
  // each other. Anchored at its end, a longer number grows to the left: rank 9 is drawn at 60,
  // rank 10 at 47, so that two digits still fit the box.
  const numeral = {
    x: 61,
    y: 60,
    textAnchor: 'end',
    fontFamily,
    fontWeight,
    fontSize: rank < 10 ? 60 : 47,
  } as const;
  const isFirst = rank === 1;
  return (
    <View style={styles.rank}>
      <Svg aria-hidden width={BOX} height={BOX}>
        {/* Below the numeral: the font's own lines cross each other. */}
        {!isFirst && (
          <SvgText {...numeral} stroke={tavioColors.Mono0} strokeWidth={2}>
            {rank}
          </SvgText>
        )}
        <SvgText {...numeral} fill={isFirst ? tavioColors.Mono0 : tavioColors.Mono900}>
          {rank}
        </SvgText>
      </Svg>
    </View>
  );
}

/**
 * The frame is 8 wider and 6 taller than the 112 by 172 picture, which leaves the numeral room to
 * hang over its lower right corner.
 */
const styles = StyleSheet.create({
  frame: { width: 120, height: 178 },
  picture: { ...BEST_ITEM, borderRadius: 8 },
  subject: { position: 'absolute', top: 8, left: 8 },
  likes: {
    position: 'absolute',
    bottom: 12,
    left: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
  },
  heart: { width: 12, height: 12 },
  rank: { position: 'absolute', right: -1, bottom: 1, pointerEvents: 'none' },
});
