/*
 * Shows the title, the description and the card of a day, worded and pictured by whether it
 * succeeded. The card area has three outcomes: the real card, a closed card while a success has no
 * card data, and a failure picture. It starts no animation itself; the parent owns the two shared
 * values, and this component binds them to opacity.
 */
import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import type { TavioArtistCategory } from '@/constants/enumerations';
import { staticAsset } from '@/core/config';
import { RichText } from '@/design-system/components/richText';
import { TavioVosselFront } from '@/design-system/cards';
import { colors, typography, widthRatioForVossel } from '@/design-system/tokens';
import { closedCardImage } from '@/domain/attendance';
import type { VosselEntity } from '@/domain/cards';

interface Props {
  isSuccess: boolean;
  /**
   * Runs from 0 to 1. As a shared value it changes the opacity without rendering this component
   * again.
   */
  titleFadeAnim: SharedValue<number>;
  subtitleFadeAnim: SharedValue<number>;
  /**
   * Null when there is no card to show. On a success the closed card then stands in its place, so
   * the area is not left empty.
   */
  vossel: VosselEntity | null;
  category: TavioArtistCategory;
}

/** How the day went, and its card. */
export function AttendanceResultLayout({
  isSuccess,
  titleFadeAnim,
  subtitleFadeAnim,
  vossel,
  category,
}: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Animated.Text role="heading" style={[styles.title, { opacity: titleFadeAnim }]}>
        {t(isSuccess ? 'ATTENDANCE_RESULT_TITLE' : 'ATTENDANCE_RESULT_FAILED_TITLE')}
      </Animated.Text>
      <Animated.View style={{ opacity: subtitleFadeAnim }}>
        <RichText
          i18nKey={isSuccess ? 'ATTENDANCE_RESULT_DESC' : 'ATTENDANCE_RESULT_FAILED_DESC'}
          style={styles.description}
        />
      </Animated.View>
      <View style={styles.card}>
        {isSuccess && vossel ? (
          <TavioVosselFront vossel={vossel} />
        ) : (
          <Image
            source={isSuccess ? closedCardImage(category) : failedCardImage(category)}
            contentFit="contain"
            alt=""
            style={styles.picture}
          />
        )}
      </View>
    </>
  );
}

/**
 * The category becomes part of the file name, so a new category needs a picture of its own.
 * Although defined below the component, it is ready in time, because it is first called during a
 * render.
 */
const failedCardImage = (category: TavioArtistCategory) =>
  staticAsset(`attendance_failed_vossel_${category}.png`);

/**
 * The card's frame gets its height from the width of 261 and the ratio, whichever of the pictures
 * it holds. What follows therefore keeps its place when the closed card gives way to the real one.
 */
const styles = StyleSheet.create({
  title: { ...typography.title_1, marginTop: 24, textAlign: 'center', color: colors.tavioWhite },
  description: {
    ...typography.subtitle_2,
    marginTop: 8,
    marginHorizontal: 24,
    textAlign: 'center',
    color: colors.tavioWhite,
  },
  card: {
    alignSelf: 'center',
    width: 261,
    aspectRatio: widthRatioForVossel,
    marginTop: 24,
    marginBottom: 24,
  },
  picture: { width: '100%', height: '100%' },
});
