/*
 * Lays a clipped layer over a card and slides a white gradient, clear at both ends, through it.
 * The layer takes its corners from the card's width; the caller's style is applied last and brings
 * both the movement and the slant.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { getVosselCorner } from './vosselRules';

interface CardLightProps {
  /** Of the card. */
  width: number;
  /** Moves the light across. */
  style: ComponentProps<typeof Animated.View>['style'];
}

/** A slanting beam of light on a card's surface. */
export const CardLight = ({ width, style }: CardLightProps) => (
  <View style={[styles.surface, { borderRadius: getVosselCorner(width) }]}>
    <Animated.View style={[styles.light, style]}>
      <LinearGradient
        colors={['#FFFFFF00', '#FFFFFF73', '#FFFFFF00']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.beam}
      />
    </Animated.View>
  </View>
);

/**
 * The light reaches a fifth of the surface's height past its top and bottom, so that a rotated
 * beam still covers more of the corners.
 */
const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  light: { ...StyleSheet.absoluteFill, top: '-20%', bottom: '-20%' },
  beam: { flex: 1 },
});
