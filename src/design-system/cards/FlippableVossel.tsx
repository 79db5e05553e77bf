import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Vossel } from '@/domain/cards';
import { widthRatioForVossel } from '../tokens';
import { GestureFlipView } from './GestureFlipView';
import { TavioVosselBack } from './TavioVosselBack';
import { TavioVosselFront } from './TavioVosselFront';
import type { TurnReason } from './turn';

interface FlippableVosselProps {
  vossel: Vossel;
  /** The card's width. */
  size: number;
  /** Called each time that the card shows its other face. */
  onPress?: (reason: TurnReason) => void;
  isBandActive?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * A card that is turned by a tap or a drag. It takes only the middle of its height in the layout: the
 * caller centres it in a box of the whole card.
 */
export const FlippableVossel = memo(function FlippableVossel({
  vossel,
  size,
  onPress,
  isBandActive,
  containerStyle,
}: FlippableVosselProps) {
  const box = { width: size, aspectRatio: widthRatioForVossel };
  return (
    <View style={[styles.container, containerStyle]}>
      <GestureFlipView
        width={size}
        height={size * widthRatioForVossel}
        onFaceChanged={onPress}
        renderFront={() => (
          <View style={box}>
            <TavioVosselFront
              vossel={vossel}
              isBandActive={isBandActive}
              isMotionShow={vossel.class === 'Motion' && Boolean(vossel.frontMedia)}
            />
          </View>
        )}
        renderBack={() => (
          <View style={box}>
            <TavioVosselBack vossel={vossel} />
          </View>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
});
