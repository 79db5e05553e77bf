/*
 * Covers the viewer with a blurred thumbnail, the broadcast's details and a close button once an
 * end time is known. Mounting it is what triggers its side effects: the keyboard goes down and the
 * caller is told, after the first commit. From then on it redraws as `now` changes, so that the
 * formatted end time keeps up. Closing is left to the caller, since the overlay holds no open or
 * closed state.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BroadcastInfo } from '@/design-system/components/broadcastInfo';
import { Picture } from '@/design-system/components/images';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { CloseIcon } from '@/design-system/icons';
import { FadingLayer } from '@/design-system/motion/FadingLayer';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { LiveSessionInfo } from '@/domain/liveSessions';
import { convertISO8601ToLiveSessionFormattedString } from '@/utils/time';
import { useNow } from '@/utils/useNow';
import { ShowButton } from './ShowButton';

const REDRAW_MS = 10_000;

interface LiveSessionEndOverlayProps {
  liveSessionInfo: LiveSessionInfo;
  /** ISO 8601 */
  endedAt: string;
  /** Called once, as soon as the fan learns that the show is over. */
  onOverlayView: () => void;
  onClose: () => void;
}

/** The end of the show. It fades in over whatever the fan was doing. */
export function LiveSessionEndOverlay({
  liveSessionInfo,
  endedAt,
  onOverlayView,
  onClose,
}: LiveSessionEndOverlayProps) {
  const { title, channel, thumbnailImage } = liveSessionInfo;
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // The end time is formatted against this value, so the text under the title follows the clock
  // and not only new props.
  const now = useNow(REDRAW_MS);

  // An effect event sees the latest `onOverlayView` without being a dependency. With the callback
  // in the dependency list instead, a parent passing a new function on each render would report
  // the view again and again.
  const onFirstDrawn = useEffectEvent(() => {
    Keyboard.dismiss();
    onOverlayView();
  });
  useEffect(() => onFirstDrawn(), []);

  // Later children lie above earlier ones, so the shade dims the picture and the texts stay
  // readable. The close button comes last because the centred text fills the whole layer. With a
  // top inset of 44, the details begin at 112 and the button at 52.
  return (
    <FadingLayer style={styles.layer}>
      <Picture source={thumbnailImage} alt="" blurRadius={25} style={StyleSheet.absoluteFill} />
      <View style={styles.shade} />
      <EdgeGradient position="top" height={96} color={EDGE} />
      <View style={styles.foot}>
        <View style={styles.gradient}>
          <EdgeGradient position="bottom" height={96} color={EDGE} />
        </View>
        <View style={styles.band} />
      </View>
      <View style={{ paddingTop: top + 68 }}>
        <BroadcastInfo
          title={title}
          channel={channel}
          createdAt={convertISO8601ToLiveSessionFormattedString(endedAt, 'end', now)}
        />
      </View>
      <View style={styles.centre}>
        <Text style={styles.text}>{t('LIVE_SESSION_ENDED_PLACEHOLDER_TEXT')}</Text>
      </View>
      <View style={[styles.close, { top: top + 8 }]}>
        <ShowButton Icon={CloseIcon} label={t('CLOSE')} onPress={onClose} />
      </View>
    </FadingLayer>
  );
}

/**
 * The suffix is the alpha byte: 0x4D is 77 of 255, about 30%. The component above may use this
 * constant because it reads it while rendering, after the module has been evaluated.
 */
const EDGE = `${tavioColors.Mono900}4D` as const;

/**
 * The foot is 190 high: a gradient of 96 that runs into a flat band of 94 in the same colour.
 * Changing the colour of one alone would leave a visible seam.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    backgroundColor: tavioColors.Mono900,
    animationDuration: 300,
  },
  shade: {
    ...StyleSheet.absoluteFill,
    backgroundColor: tavioColors.Dim70Black,
    opacity: 0.7,
  },
  foot: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  gradient: { height: 96 },
  band: { height: 94, backgroundColor: EDGE },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  text: { ...tavioTypography.BodyR16, color: tavioColors.Mono400 },
  close: { position: 'absolute', right: 12 },
});
