import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface VosselInfoLayoutProps extends PropsWithChildren {
  scale: number;
  isFront?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const WIDTH = 410;
const HEIGHT = 32;
const TOP = 215;
/** How far the strip, before it is turned, reaches beyond the card's right edge. */
const BEYOND = { front: 189, back: 161 };

/** The strip that stands upright along the card's right edge and is read from top to bottom. */
export function VosselInfoLayout({
  scale,
  isFront = true,
  containerStyle,
  children,
}: VosselInfoLayoutProps) {
  const place = {
    top: TOP * scale,
    right: -(isFront ? BEYOND.front : BEYOND.back) * scale,
    width: WIDTH * scale,
    height: HEIGHT * scale,
  };
  return <View style={[styles.strip, place, containerStyle]}>{children}</View>;
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '90deg' }],
    pointerEvents: 'none',
  },
});
