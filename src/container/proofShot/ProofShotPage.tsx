/*
 * Lays out a proof-shot page: an app bar, a frame of the given ratio, the buttons, and on top
 * whatever the caller adds. The screen's size and insets go through getCameraLayoutConfig twice,
 * first to choose how the frame fills the page, then to choose whether the buttons float over it.
 * Pages that pass the same ratio get the same frame.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { SCREEN_STYLE } from '@/design-system/theme';
import { getCameraLayoutConfig } from './dimensions';

interface ProofShotPageProps {
  /** Width over height. */
  cameraRatio: number;
  /** Fills the frame. */
  frame: ReactNode;
  buttons: ReactNode;
  /** Lies above the rest. */
  children: ReactNode;
}

/**
 * No style uses this; it is the room that the second layout check sets aside for the buttons. The
 * camera's shutter is 80 high as well, so the two change together.
 */
const BUTTONS_HEIGHT = 80;
/**
 * Kept below the buttons in both placements. Floating ones add the bottom inset, since the safe
 * area's padding doesn't move an absolute child: an inset of 34 puts them 74 above the edge.
 */
const BUTTONS_MARGIN = 40;

/** The camera's and the result's page. Their frames are equal, so that a card keeps its place. */
export function ProofShotPage({ cameraRatio, frame, buttons, children }: ProofShotPageProps) {
  const navigation = useNavigation();
  const { width, height } = useScreenDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const screen = {
    screenWidth: width,
    screenHeight: height,
    topInset: top,
    bottomInset: bottom,
    cameraRatio,
  };
  const isFrameAsHighAsPage = getCameraLayoutConfig(screen).isWideScreen;
  // Asks again with the bottom inset and the buttons' height counted in, so the buttons can float
  // even when the frame doesn't take the page's full height.
  const areButtonsOnFrame = getCameraLayoutConfig({
    ...screen,
    includeBottomInsets: true,
    additionalOffset: BUTTONS_HEIGHT,
  }).isWideScreen;

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK}
        onLeftClick={() => {
          // Logged for a press in the app bar only; the back key has its own handler and leaves
          // without this event.
          logEvent(ANALYTICS_EVENT_KEY.CLICK_PROOFSHOTS_BACK);
          navigation.goBack();
        }}
        onBackKey={navigation.goBack}
      />
      {!isFrameAsHighAsPage && <View style={styles.space} />}
      <View
        style={[
          isFrameAsHighAsPage ? styles.highFrame : styles.wideFrame,
          { aspectRatio: cameraRatio },
        ]}
      >
        {frame}
      </View>
      {!isFrameAsHighAsPage && <View style={styles.space} />}
      <View
        style={
          areButtonsOnFrame
            ? [styles.floatingButtons, { bottom: bottom + BUTTONS_MARGIN }]
            : styles.buttons
        }
      >
        {buttons}
      </View>
      {children}
    </SafeAreaView>
  );
}

/**
 * The ratio supplies the side that a frame style leaves open. At 3 / 4, a wide frame 390 across is
 * 520 high, with equal spaces above and below; a high frame of 600 is 450 across and centred.
 */
const styles = StyleSheet.create({
  space: { flex: 1, pointerEvents: 'none' },
  wideFrame: { width: '100%' },
  highFrame: { flex: 1, alignSelf: 'center' },
  buttons: { marginBottom: BUTTONS_MARGIN },
  floatingButtons: { position: 'absolute', left: 0, right: 0 },
});
