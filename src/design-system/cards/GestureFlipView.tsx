import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { TurnReason } from './turn';
import { TurnedFace } from './TurnedFace';
import { useTurn } from './useTurn';

interface GestureFlipViewProps {
  /** The frame's place in the layout. The faces stand in its middle and may be larger. */
  width: number;
  height: number;
  perspective?: number;
  renderFront: () => ReactNode;
  renderBack: () => ReactNode;
  /** Called as the card passes the half-way angle. */
  onFaceChanged?: (reason: TurnReason) => void;
}

/** Two faces that a finger turns: a tap anywhere on them, or a drag to the side. */
export function GestureFlipView({
  width,
  height,
  perspective = 1000,
  renderFront,
  renderBack,
  onFaceChanged,
}: GestureFlipViewProps) {
  const [frame] = useState({ width: Math.floor(width), height: Math.floor(height) });
  const { turned, gesture } = useTurn(frame.width, onFaceChanged);
  const face = { turned, perspective, width: frame.width };
  return (
    <View style={[styles.frame, frame]}>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View collapsable={false} style={styles.faces}>
          <TurnedFace {...face} at={0}>
            {renderFront()}
          </TurnedFace>
          <TurnedFace {...face} at={1} style={styles.back}>
            {renderBack()}
          </TurnedFace>
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  faces: { pointerEvents: 'box-only' },
  back: { position: 'absolute', top: 0, left: 0 },
});
