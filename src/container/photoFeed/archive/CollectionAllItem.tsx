/*
 * Draws an archived post as a picture card with its number at the top and its subject, owner, date
 * and likes at the bottom. Pressing the card opens the post in the feed, while pressing the
 * owner's name runs the action from useOpenOwner. The texts are siblings laid over the picture's
 * pressable and not its children, so the two targets stay separate. Which layer receives a touch
 * is settled by the pointerEvents values in the styles.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ordinalText } from '@/core/i18n/ordinalText';
import { assets } from '@/design-system/assets';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { tavioTypography, widthRatioForVossel } from '@/design-system/tokens';
import { FeedFrom, subjectOf, type Post } from '@/domain/photoFeed';
import type { MainStackParamList } from '@/navigation/main/params';
import { formatBigNumbersWithDecimal } from '@/utils/numberFormat';
import { formatStringDate } from '@/utils/time';
import { PostPicture } from '../today/PostPicture';
import { SubjectAvatar } from '../today/SubjectAvatar';
import { useOpenOwner } from '../useOpenOwner';

/** One archived post, as wide as the screen. */
export function CollectionAllItem({ data }: { data: Post }) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  // A post without an archive number is shown as number 0. The default covers only undefined, not
  // null.
  const { archiveNo = 0, owner, createdAt, totalLikeCount } = data;
  const openOwner = useOpenOwner(owner);
  // The ordinal is made first and then placed into the translated phrase, so each language decides
  // where it stands. The finished text is both the visible number and the start of the card's
  // label.
  const number = t('MIMORA_TAB_ARCHIVE_NUMBER', { collectionNumber: ordinalText(archiveNo) });
  const subject = subjectOf(data).title;

  // The whole post travels as a route parameter, not just its id. The same origin,
  // FeedFrom.ARCHIVE, goes to the feed screen and into the log, so the two should be changed
  // together.
  const open = () => {
    navigation.navigate('MimoraFeedScreen', { post: data, feedFrom: FeedFrom.ARCHIVE });
    const properties = { mimora_id: data.id, from: FeedFrom.ARCHIVE };
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_POST, properties);
  };

  return (
    <View role="article" style={styles.card}>
      <Pressable
        role="button"
        aria-label={`${number}, ${subject}`}
        onPress={open}
        style={StyleSheet.absoluteFill}
      >
        <PostPicture post={data} shadeHeight={180} style={styles.picture} />
        <EdgeGradient position="top" height={100} color="#00000080" />
      </Pressable>
      <View style={styles.number}>
        <Image source={assets.ICON_MIMORA_WHITE} alt="" style={styles.mark} />
        <Text style={tavioTypography.SubtitleSB16}>{number}</Text>
      </View>
      <View style={styles.foot}>
        <View style={styles.subject}>
          <SubjectAvatar post={data} />
          <Text numberOfLines={1} style={[tavioTypography.TitleSB18, styles.shrinking]}>
            {subject}
          </Text>
        </View>
        <View style={styles.line}>
          <Pressable hitSlop={8} onPress={openOwner} style={styles.shrinking}>
            <Text numberOfLines={1} style={tavioTypography.BodyM14}>{`by ${owner.nickname}`}</Text>
          </Pressable>
          <Text style={styles.date}>{`·  ${formatStringDate(createdAt)}`}</Text>
          <Image source={assets.ICON_BEST_FAVORITE} alt="" style={styles.heart} />
          <Text style={styles.likes}>{formatBigNumbersWithDecimal(totalLikeCount)}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The overlays cover parts of the pressable picture, so they must let touches through. With 'none'
 * a touch on the number, subject, date or likes falls to the picture and opens the post. The foot
 * and its line use 'box-none', which ignores touches on themselves but leaves their children
 * reachable; with 'none' there, the owner's name could not be pressed. In the line a long nickname
 * shrinks while the date and likes keep their width, and the growing date pushes the heart to the
 * right.
 */
const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: widthRatioForVossel, marginBottom: 8 },
  picture: { flex: 1 },
  shrinking: { flexShrink: 1 },
  number: {
    position: 'absolute',
    top: 20,
    left: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    pointerEvents: 'none',
  },
  mark: { width: 24, height: 24 },
  foot: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    left: 20,
    gap: 8,
    pointerEvents: 'box-none',
  },
  subject: { flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'box-none' },
  date: { ...tavioTypography.BodyM14, flexGrow: 1, flexShrink: 0, pointerEvents: 'none' },
  heart: { width: 16, height: 16, pointerEvents: 'none' },
  likes: { ...tavioTypography.BodyM14, flexShrink: 0, pointerEvents: 'none' },
});
