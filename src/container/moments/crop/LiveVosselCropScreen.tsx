/*
 * Draws the screenshot twice from one `placement`: a seen copy that the fan moves, and an unseen
 * one in the card's full size that lies in the captured view. Since `box` and the moves are
 * measured in frame widths, both copies show the same cut at different sizes. Each copy reports
 * its own loading to the view model, which decides when cropping is possible.
 */
import { Image as SeenImage } from 'expo-image';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { SafeAreaView } from 'react-native-safe-area-context';
import { calculateVosselMaxSize } from '@/design-system/cards';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TextButton } from '@/design-system/components/buttons';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { bandOf } from '../moment';
import { usePreventScreenCapture } from '../usePreventScreenCapture';
import { useRoom } from '../useRoom';
import { coveringBox, LIVE_SCREENSHOT_RATIO } from './cropGeometry';
import { CropLoadingSkeleton } from './CropLoadingSkeleton';
import { CropOverlay } from './CropOverlay';
import { CroppedScreenshot } from './CroppedScreenshot';
import { PlacedScreenshot } from './PlacedScreenshot';
import { useLiveScreenshotImageGesture } from './useLiveScreenshotImageGesture';
import { useMomentCropViewModel } from './useMomentCropViewModel';

/**
 * Taken off the card's width in all; the frame is centred, so 40 is left on either side of it.
 */
const SIDES = 80;

/** Lets the fan move a screenshot under the frame of a card, and cuts the card out of it. */
export default function LiveVosselCropScreen(props: MainScreenProps<'LiveVosselCropScreen'>) {
  const { artistInfo, screenshot } = props.route.params;
  const { t } = useTranslation();
  const { width, height, onLayout } = useRoom();
  // A card of 360 gives a frame of 280. One narrower than `SIDES` would give a negative width, so
  // it becomes 0, and the overlay is then left out.
  const cropWidth = Math.max(0, calculateVosselMaxSize(width, height).vosselWidth - SIDES);

  // An assumed shape until the seen copy has loaded and tells the real one.
  const [ratio, setRatio] = useState(LIVE_SCREENSHOT_RATIO);
  // In frame widths, not in points: `PlacedScreenshot` multiplies it by the width of its own
  // frame.
  const box = coveringBox(ratio);
  // Both copies read this one `placement`. A `translateX` of 0.5 moves the picture by 140 in a
  // frame of 280, and by 180 in a card of 360, which is the same part of either.
  const { placement, gesture, wheel } = useLiveScreenshotImageGesture(cropWidth, box);
  const screen = useMomentCropViewModel(props, placement);
  usePreventScreenCapture('moment-crop');

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <View onLayout={onLayout} style={styles.content}>
        <CroppedScreenshot cardRef={screen.cardRef}>
          {(frameWidth) => (
            <PlacedScreenshot frameWidth={frameWidth} box={box} placement={placement}>
              <Image
                source={{ uri: screenshot.uri }}
                fadeDuration={0}
                onLoad={() => screen.onPicture('captured', 'loaded')}
                onError={() => screen.onPicture('captured', 'failed')}
                style={styles.picture}
              />
            </PlacedScreenshot>
          )}
        </CroppedScreenshot>
        <GestureDetector gesture={gesture}>
          <View {...wheel} collapsable={false} style={StyleSheet.absoluteFill}>
            <PlacedScreenshot frameWidth={cropWidth} box={box} placement={placement}>
              <SeenImage
                source={screenshot.uri}
                accessibilityLabel=""
                onLoad={({ source }) => {
                  // A picture of 1080 by 1920 gives 0.5625. The new ratio changes `box` for both
                  // copies, so the captured one keeps in step with what the fan sees.
                  setRatio(source.width / source.height);
                  // The two copies load separately, through different image components, so one
                  // being ready says nothing about the other.
                  screen.onPicture('seen', 'loaded');
                }}
                onError={() => screen.onPicture('seen', 'failed')}
                style={styles.picture}
              />
            </PlacedScreenshot>
          </View>
        </GestureDetector>
        {cropWidth > 0 && (
          <CropOverlay
            maxScreenWidth={width}
            windowHeight={height}
            cropWidth={cropWidth}
            isImageLoading={screen.isImageLoading}
            band={bandOf(artistInfo)}
          />
        )}
        {screen.isImageLoading && <CropLoadingSkeleton cropWidth={cropWidth} />}
        <View style={styles.bar}>
          <AppBar
            variant={AppBarVariant.BACK_TEXT_BUTTON}
            onLeftClick={() => props.navigation.goBack()}
            TextButton={
              <TextButton
                text={t('NEXT')}
                size="SB16"
                disabled={!screen.canCrop}
                onPress={screen.onPressNext}
              />
            }
          />
        </View>
      </View>
      {screen.isCropping && <TavioLoading />}
    </SafeAreaView>
  );
}

/**
 * `content` cuts off what an enlarged screenshot has beyond the page. `bar` lies over the gesture
 * area, and 'box-none' lets touches beside its children through to it.
 */
const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
