import { useEffect, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View, type FlatList } from 'react-native';
import { Picture } from '@/design-system/components/images/Picture';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { SnappableFlatList } from '@/design-system/components/lists/SnappableFlatList';
import { size } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { onBoardingAssetList, pictureOf, type OnBoardingAsset } from './onBoardingAssetList';

interface SignInIntroductionProps {
  /** Index of the slide in view. */
  step: number;
  setStep: (step: number) => void;
  flatListRef: RefObject<FlatList<OnBoardingAsset> | null>;
}

/** Texts, spaces, dots and button: on a low screen the picture makes room for them. */
const REST_HEIGHT = 360;
const MIN_PICTURE_SIDE = 200;
const MARGIN = 40;

/** The slides that introduce the app. */
export function SignInIntroduction({ step, setStep, flatListRef }: SignInIntroductionProps) {
  const { width, height } = useWindowDimensions();
  const pageWidth = Math.min(size.TAVIO_MAX_WIDTH, width);
  const room = Math.max(MIN_PICTURE_SIDE, height - REST_HEIGHT);
  const pictureSide = Math.min(size.FIGMA_DEVICE_WIDTH, width, room);
  // From the screen alone: texts change their height when their font arrives, and the picture must not move.
  const paddingTop = MARGIN + (room - pictureSide) / 2;

  useEffect(() => {
    flatListRef.current?.scrollToOffset({ offset: pageWidth * step, animated: false });
    // Only another width moves the list: the fan's own scrolling moves the step.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [pageWidth]);

  return (
    <SnappableFlatList
      ref={flatListRef}
      data={onBoardingAssetList}
      keyExtractor={({ mainText }) => mainText}
      renderItem={({ item }) => (
        <Slide slide={item} pageWidth={pageWidth} pictureSide={pictureSide} />
      )}
      getItemLayout={(_, index) => ({ length: pageWidth, offset: pageWidth * index, index })}
      horizontal
      snapPageWidth={pageWidth}
      snapToAlignment="center"
      decelerationRate={0}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        const current = Math.round(nativeEvent.contentOffset.x / pageWidth);
        if (current !== step) setStep(current);
      }}
      contentContainerStyle={{ paddingTop, paddingBottom: MARGIN }}
    />
  );
}

interface SlideProps {
  slide: OnBoardingAsset;
  pageWidth: number;
  pictureSide: number;
}

function Slide({ slide, pageWidth, pictureSide }: SlideProps) {
  const { t } = useTranslation();

  return (
    <View style={[styles.slide, { width: pageWidth }]}>
      <Picture
        source={pictureOf(slide)}
        contentFit="cover"
        transition={200}
        style={{ width: pictureSide, height: pictureSide }}
      />
      <VerticalSpacer size={40} />
      <Text role="heading" style={styles.title}>
        {t(`ONBOARDING_${slide.mainText}_TITLE`)}
      </Text>
      <VerticalSpacer size={12} />
      <Text style={styles.description}>{t(`ONBOARDING_${slide.mainText}_DESC`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { alignItems: 'center' },
  title: { ...tavioTypography.LargetitleSB24, paddingHorizontal: 40, textAlign: 'center' },
  description: {
    ...tavioTypography.BodyR14,
    paddingHorizontal: 40,
    color: tavioColors.Mono400,
    textAlign: 'center',
  },
});
