import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

export interface PictureFrameProps {
  /** Width over height. */
  aspectRatio: number;
  maxWidth?: number;
  /** What the rest of the page needs. On a low screen the picture makes room for it. */
  restHeight: number;
  children?: ReactNode;
}

const MIN_WIDTH = 200;

/** A place for a picture across the page. */
export function PictureFrame({
  aspectRatio,
  maxWidth = 375,
  restHeight,
  children,
}: PictureFrameProps) {
  const room = (useWindowDimensions().height - restHeight) * aspectRatio;
  return (
    // In one box a phone would work out the height before it limits the width.
    <View style={[styles.frame, { maxWidth: Math.max(MIN_WIDTH, Math.min(maxWidth, room)) }]}>
      <View style={{ aspectRatio }}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'center', width: '100%' } });
