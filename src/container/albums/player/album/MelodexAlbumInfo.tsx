/*
 * Draws the head of an album's page: the sharp cover, the title and the release date over a
 * blurred copy of the same cover. Gradients at the top and the bottom lead from the blurred
 * picture to the page's dark colour.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Picture } from '@/design-system/components/images';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { size } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { convertISO8601ToFormattedDate } from '@/utils/time';

interface MelodexAlbumInfoProps {
  albumThumbnail: string;
  title: string;
  releasedAt?: string;
}

/**
 * Both the blur's radius and the distance by which the blurred picture reaches past each side, so
 * that one can't change without the other.
 */
const BLUR = 20;

/** The cover in its own light, which melts into the page. */
export function MelodexAlbumInfo({ albumThumbnail, title, releasedAt }: MelodexAlbumInfoProps) {
  // The picture reaches up behind the status bar and the app bar, and the padding made from this
  // inset keeps the cover below both.
  const { top } = useSafeAreaInsets();
  // A window up to 320 wide gets a cover of 80, and from 321 on it is 180.
  const width = useWindowDimensions().width > 320 ? 180 : 80;
  // Later children are painted over earlier ones, so the blurred picture has to come first.
  return (
    <View style={[styles.info, { paddingTop: top + size.TAVIO_TOP_APP_BAR_HEIGHT }]}>
      <Picture
        source={albumThumbnail}
        accessibilityLabel=""
        blurRadius={BLUR}
        style={styles.light}
      />
      <EdgeGradient position="top" height={120} color={`${tavioColors.Mono900}FF`} />
      <EdgeGradient position="bottom" height={120} color={`${tavioColors.Mono900}FF`} />
      <Picture source={albumThumbnail} accessibilityLabel="" style={[styles.cover, { width }]} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.date}>{convertISO8601ToFormattedDate(releasedAt, 'yyyy.MM.dd')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  info: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 24,
    overflow: 'hidden',
  },
  // The blur is thin along the picture's edges, so they lie outside.
  light: { position: 'absolute', top: -BLUR, bottom: -BLUR, left: -BLUR, right: -BLUR },
  cover: { aspectRatio: 1, borderRadius: 12, backgroundColor: tavioColors.Mono800 },
  title: { ...tavioTypography.TitleSB20, textAlign: 'center' },
  date: { ...tavioTypography.BodyR14, color: tavioColors.Mono300 },
});
