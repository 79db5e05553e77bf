import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { CardLight } from './CardLight';
import { withinOneTurn } from './turn';
import { getVosselCorner } from './vosselRules';

interface TurnedFaceProps extends PropsWithChildren {
  /** In half turns. */
  turned: SharedValue<number>;
  /** How far the card's upper edge leans back, in degrees. */
  tilt?: SharedValue<number>;
  /** Which turn shows this face: 0 for the front, 1 for the back. */
  at: 0 | 1;
  width: number;
  perspective: number;
  style?: StyleProp<ViewStyle>;
}

/** One face of a card in the room. A light passes over it as it turns. */
export function TurnedFace({
  turned,
  tilt,
  at,
  width,
  perspective,
  style,
  children,
}: TurnedFaceProps) {
  const turnStyle = useAnimatedStyle(() => {
    const angle = withinOneTurn(turned.get() + at) * 180;
    // The back looks the other way, so it leans forward.
    const lean = (tilt?.get() ?? 0) * (at ? -1 : 1);
    return {
      // A phone may draw a face that looks away, and the edge of one that is seen from the side.
      opacity: Math.abs(angle) < 90 ? 1 : 0,
      transform: [{ perspective }, { rotateY: `${angle}deg` }, { rotateX: `${lean}deg` }],
    };
  });
  const lightStyle = useAnimatedStyle(() => {
    const lean = Math.sin(withinOneTurn(turned.get() + at) * Math.PI);
    return {
      opacity: Math.min(1, 2 * Math.abs(lean)),
      transform: [{ translateX: -lean * width }, { rotate: '20deg' }],
    };
  });

  return (
    <Animated.View
      style={[styles.face, { borderRadius: getVosselCorner(width) }, style, turnStyle]}
    >
      <View renderToHardwareTextureAndroid style={styles.texture}>
        {children}
      </View>
      <CardLight width={width} style={lightStyle} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The clear rim keeps a phone from drawing ragged edges while the card stands aslant.
  texture: { margin: -1, padding: 1 },
  face: { boxShadow: '0 12px 32px #00000080' },
});
