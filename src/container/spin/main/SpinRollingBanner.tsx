import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { SpinStatisticItem } from '@/domain/spin';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';

const SLIDE_MS = 400;
const EACH_MS = 2400;

const toCentre = () => withSequence(withTiming(1, { duration: 0 }), slideTo(0));
const slideTo = (place: number) => withTiming(place, { duration: SLIDE_MS });

interface SpinRollingBannerProps {
  vosselClassCount: SpinStatisticItem[] | undefined;
}

/** Tells what others have received today, one class after the other. */
export function SpinRollingBanner({ vosselClassCount = [] }: SpinRollingBannerProps) {
  const { t } = useTranslation();
  const count = vosselClassCount.length;
  const [index, setIndex] = useState(0);
  /** 1 below, 0 in the middle, -1 above. */
  const place = useSharedValue(1);

  useEffect(() => {
    if (count === 0) return;
    place.set(toCentre());
    let change: ReturnType<typeof setTimeout>;
    const turn = setInterval(() => {
      place.set(slideTo(-1));
      change = setTimeout(() => {
        setIndex((shown) => (shown + 1) % count);
        place.set(toCentre());
      }, SLIDE_MS);
    }, EACH_MS);
    return () => {
      clearInterval(turn);
      clearTimeout(change);
    };
  }, [count, place]);

  const slide = useAnimatedStyle(() => ({
    opacity: 1 - Math.abs(place.get()),
    transform: [{ translateY: place.get() * 16 }],
  }));

  const item = vosselClassCount[index % count];
  if (!item) return null;
  return (
    <View style={styles.strip}>
      <Animated.View style={slide}>
        <Text numberOfLines={1} style={styles.line}>
          {t('SPIN_MAIN_ROLLBANNER_1')}
          <Text style={styles.strong}>{formatNumbersOnlyWithComma(item.count)}</Text>
          {t('SPIN_MAIN_ROLLBANNER_2')}
          <Text style={styles.strong}>{`${item.type} Vossel`}</Text>
          {t('SPIN_MAIN_ROLLBANNER_3')}
        </Text>
      </Animated.View>
      <EdgeGradient position="top" height={10} color={`${tavioColors.Mono800}FF`} />
      <EdgeGradient position="bottom" height={10} color={`${tavioColors.Mono800}FF`} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    overflow: 'hidden',
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: tavioColors.Mono800,
  },
  line: { ...tavioTypography.CaptionM12, textAlign: 'center' },
  strong: { color: tavioColors.Violet300 },
});
