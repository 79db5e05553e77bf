/*
 * Draws the scanner's square window with its frame, a possible alert above and the instructions
 * below. The screen's size gives one square, from which all the other positions are derived. The
 * scan state picks the frame's colour and the alert, and makes the frame pulse while a code is
 * being examined. Nothing here reports back or limits where the camera reads.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { assets } from '@/design-system/assets';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { colors, tavioColors, tavioTypography } from '@/design-system/tokens';
import { QrScreenDim } from './QrScreenDim';
import { QrScanState } from './scanState';

/**
 * This is both sides together, so 20 remain on each. The alert's greatest width uses it too.
 */
const MARGIN = 40;
const MAX_SIDE = 303;
const CORNER_RADIUS = 16;

/**
 * The smallest of the three wins: 390 by 844 gives 303, the upper limit, and 320 by 568 gives 280.
 * Using the height as well keeps the square on screen in landscape.
 */
const getQrRegionSize = (width: number, height: number) =>
  Math.min(width - MARGIN, height - MARGIN, MAX_SIDE);

/**
 * The full record makes type checking ask for a colour whenever a state is added.
 */
const frameColors: Readonly<Record<QrScanState, string>> = {
  [QrScanState.QRSCAN_STATE_SCANNING]: colors.tavioWhite,
  [QrScanState.QRSCAN_STATE_SCANNED]: colors.tavioWhite,
  [QrScanState.QRSCAN_STATE_SCAN_SUCCESS]: colors.green500,
  [QrScanState.QRSCAN_STATE_INCORRECT_VOSSEL]: colors.red500,
  [QrScanState.QRSCAN_STATE_ALREADY_VOSSEL]: colors.red500,
  [QrScanState.QRSCAN_STATE_TOO_MANY_REQUEST]: colors.red500,
};

/**
 * Holds translation keys, not texts. States left out have no alert, and the three listed are the
 * ones with a red frame.
 */
const alerts: Readonly<Partial<Record<QrScanState, string>>> = {
  [QrScanState.QRSCAN_STATE_INCORRECT_VOSSEL]: 'QR_SCAN_INCORRECT_ALERT',
  [QrScanState.QRSCAN_STATE_ALREADY_VOSSEL]: 'QR_SCAN_ALREADY_ALERT',
  [QrScanState.QRSCAN_STATE_TOO_MANY_REQUEST]: 'QR_SCAN_TOO_MANY_REQUEST',
};

interface ScanWindowProps {
  state: QrScanState;
  /** A dialog says it already. */
  isAlertHidden: boolean;
}

/** Shows where to hold a code, and what has become of it. The camera reads all that it sees. */
export function ScanWindow({ state, isAlertHidden }: ScanWindowProps) {
  const { t } = useTranslation();
  const { width, height } = useScreenDimensions();
  const side = getQrRegionSize(width, height);
  // Centres the square: on 390 by 844 with a side of 303, x is 43.5 and y is 270.5.
  const [x, y] = [(width - side) / 2, (height - side) / 2];
  // Only the alert gives way to a dialog; the frame keeps the colour of the state.
  const alert = isAlertHidden ? undefined : alerts[state];

  // The dimmed layer's hole and the frame get the same x, y and side, so they must be changed
  // together. The alert's area ends 32 above the window and aligns its content to the bottom, so a
  // longer text grows upwards and not into the window. With y at 270.5 it is 238.5 high, and the
  // instructions start 24 below the window, at 597.5.
  return (
    <View style={styles.layer}>
      <QrScreenDim
        width={width}
        height={height}
        transparentBox={{ x, y, width: side, height: side, cornerRadius: CORNER_RADIUS }}
      />
      <Animated.View
        style={[
          styles.frame,
          { left: x, top: y },
          state === QrScanState.QRSCAN_STATE_SCANNED && styles.examining,
        ]}
      >
        <Image
          source={assets.IMAGE_MINT_MAIN_QR_EDGE}
          tintColor={frameColors[state]}
          alt=""
          style={{ width: side, height: side }}
        />
      </Animated.View>
      {alert && (
        <View style={[styles.alertPlace, { height: y - 32 }]}>
          <View role="alert" style={[styles.alert, { maxWidth: width - MARGIN }]}>
            <Image
              source={assets.IMAGE_WARNING}
              tintColor={colors.tavioWhite}
              alt=""
              style={styles.warning}
            />
            <Text style={styles.alertText}>{t(alert)}</Text>
          </View>
        </View>
      )}
      <View style={[styles.texts, { top: y + side + 24 }]}>
        <Text style={styles.types}>{t('QR_CAMERA_GUIDE_SCAN_TYPE')}</Text>
        <Text style={styles.message}>{t('QR_CAMERA_GUIDE_MESSAGE')}</Text>
      </View>
    </View>
  );
}

/**
 * The layer lies over the camera, so it must let touches through for pinching to work. The
 * animation names only its middle step: the frame fades from its own opacity to 0.3 and back every
 * 900 ms, until the state changes and the style is dropped.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  frame: { position: 'absolute' },
  /** On a slow network the answer takes a while. */
  examining: {
    animationName: { '50%': { opacity: 0.3 } },
    animationDuration: 900,
    animationIterationCount: 'infinite',
  },
  alertPlace: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  alert: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: colors.red500,
  },
  warning: { width: 16, height: 16 },
  alertText: { ...tavioTypography.BodyM14, flexShrink: 1, color: colors.tavioWhite },
  texts: { position: 'absolute', left: 20, right: 20, alignItems: 'center', gap: 8 },
  types: { ...tavioTypography.BodyM14, color: tavioColors.Mono400, textAlign: 'center' },
  message: { ...tavioTypography.SubtitleSB16, color: colors.tavioWhite, textAlign: 'center' },
});
