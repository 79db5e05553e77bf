/*
 * Sizes the card to the window and picks how it is drawn. Without a partner it is a single card
 * that can be flipped; with one, both go to the view that blends them by tilt. The band setting
 * passes through to either.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { FlippableVossel, type TurnReason } from '@/design-system/cards';
import { FadingLayer } from '@/design-system/motion/FadingLayer';
import { widthRatioForVossel } from '@/design-system/tokens';
import { cardProperties, type VosselEntity } from '@/domain/cards';
import { LenticularVosselView } from './lenticular/LenticularVosselView';

const DETAIL_VOSSEL_HORIZONTAL_PADDING = 40;
const DETAIL_VOSSEL_MAX_WIDTH = 320;

interface DetailVosselProps {
  vossel: VosselEntity;
  /** The card with which it makes a pair. */
  vosselToOverlay: VosselEntity | null;
  isBandActive: boolean;
}

/** The card itself, large. */
export function DetailVossel({ vossel, vosselToOverlay, isBandActive }: DetailVosselProps) {
  const window = useWindowDimensions();
  // Leaves 40 points on both sides up to the limit: a window 360 wide gives 280, while one 430
  // wide would give 350 and is held at 320.
  const width = Math.min(
    window.width - 2 * DETAIL_VOSSEL_HORIZONTAL_PADDING,
    DETAIL_VOSSEL_MAX_WIDTH,
  );
  // Used for the single card. LenticularVosselView logs its own turns, so passing this on to it as
  // well would count them twice.
  const logTurn = (type: TurnReason) =>
    logEvent(ANALYTICS_EVENT_KEY.CLICK_VOSSEL_FLIP, { ...cardProperties(vossel), type });

  // The key changes when a partner comes or goes, so React mounts a new FadingLayer instead of
  // updating the old one. Without it the switch would happen inside the same layer.
  return (
    <View style={[styles.place, { width }]}>
      <FadingLayer key={vosselToOverlay ? 'pair' : 'card'} style={styles.card}>
        {vosselToOverlay ? (
          <LenticularVosselView
            size={width}
            originalVossel={vossel}
            overlaidVossel={vosselToOverlay}
            isBandActive={isBandActive}
          />
        ) : (
          <FlippableVossel
            vossel={vossel}
            size={width}
            isBandActive={isBandActive}
            onPress={logTurn}
          />
        )}
      </FadingLayer>
    </View>
  );
}

/**
 * The card is laid out absolutely and adds no height of its own, so the place around it takes its
 * height from the width and the aspect ratio.
 */
const styles = StyleSheet.create({
  place: { aspectRatio: widthRatioForVossel, alignSelf: 'center' },
  card: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
