import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { onKeyboard } from '@/platform/keyboard';
import { PressGate } from '../../hooks/useDebouncedPress';
import { BackDropWrapper } from '../dialog';
import { OverlayPortal } from '../OverlayPortal';
import { SheetPanel, type SheetPanelProps } from './SheetPanel';
import { useSheetMotion } from './useSheetMotion';

export interface BottomSheetProps extends Omit<SheetPanelProps, 'motion' | 'onCTAPress'> {
  /** The screen's own: the sheet never hides itself, it only slides out and then says so. */
  isVisible: boolean;
  /** Called when the sheet has slid out after a fling, a touch beside it or the back key. */
  close?: () => void;
  /** Called when the sheet has slid out after a press on the main button. */
  onCTAClick?: () => void;
  /** Of the dim ground. */
  style?: StyleProp<ViewStyle>;
}

/** A screen's own sheet for choices, filters and short forms. */
export function BottomSheet({ isVisible, close, onCTAClick, style, ...panel }: BottomSheetProps) {
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  useEffect(() => onKeyboard((_, height) => setKeyboardHeight(height)), []);

  const motion = useSheetMotion((exit) => {
    // The screen may have hidden the sheet while it was still on its way.
    if (!isVisible) return;
    if (exit === 'done') onCTAClick?.();
    else close?.();
  });
  const slideIn = useEffectEvent(() => motion.slideIn());
  useEffect(() => {
    if (isVisible) slideIn();
  }, [isVisible]);

  if (!isVisible) return null;
  return (
    <OverlayPortal layer="BottomSheet">
      <BackDropWrapper
        onClose={() => motion.slideOut('closed')}
        wrapperStyle={[styles.place, style]}
        dimStyle={motion.dimStyle}
      >
        <Animated.View style={[styles.lift, { transform: [{ translateY: -keyboardHeight }] }]}>
          <PressGate value={motion.mayAct}>
            <SheetPanel
              {...panel}
              motion={motion}
              onCTAPress={() => {
                Keyboard.dismiss();
                motion.slideOut('done');
              }}
            />
          </PressGate>
        </Animated.View>
      </BackDropWrapper>
    </OverlayPortal>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'flex-end' },
  lift: {
    width: '100%',
    alignItems: 'center',
    pointerEvents: 'box-none',
    transitionProperty: 'transform',
    transitionDuration: 150,
  },
});
