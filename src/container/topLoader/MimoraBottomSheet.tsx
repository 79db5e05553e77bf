/*
 * Draws a sheet at the bottom of its screen for as long as the parent keeps `visible` true.
 * Turning it true starts the slide-in and then calls `onView`. A close request from the backdrop
 * starts the slide-out, and the callback handed to the motion hook is what sets `visible` to false
 * and so removes the sheet.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { BackDropWrapper } from '@/design-system/overlays/dialog';
import { GrabStrip, useSheetMotion } from '@/design-system/overlays/sheet';
import { tavioColors } from '@/design-system/tokens';

interface MimoraBottomSheetProps {
  visible: boolean;
  /** Without it the sheet can't be closed. */
  setVisible?: (isVisible: boolean) => void;
  children: ReactNode;
  /** Called when the sheet begins to slide up. */
  onView?: () => void;
}

const DRAG_SLOP = 5;

/** A sheet that lies in its screen, over a dim ground that keeps touches and the back key. */
export function MimoraBottomSheet({
  visible,
  setVisible,
  children,
  onView,
}: MimoraBottomSheetProps) {
  const motion = useSheetMotion(() => setVisible?.(false));
  // An effect event sees the newest `motion` and `onView` without being a dependency, so a parent
  // that passes a new `onView` on each render doesn't start the slide again.
  const enter = useEffectEvent(() => {
    motion.slideIn();
    onView?.();
  });
  useEffect(() => {
    if (visible) enter();
  }, [visible]);

  // Has to stay below the hooks, which React needs in the same order on every render.
  if (!visible) return null;
  // Without a setter `onClose` is undefined and the drag is given false.
  return (
    <BackDropWrapper onClose={setVisible && (() => motion.slideOut('closed'))}>
      <KeyboardAvoidingContainer
        customBehavior={{ android: 'padding' }}
        keyboardVerticalAndroidOffset={0}
        pointerEvents="box-none"
        style={styles.place}
      >
        <GestureDetector gesture={motion.drag(DRAG_SLOP, Boolean(setVisible))}>
          <Animated.View style={[styles.sheet, motion.style]}>
            <GrabStrip />
            {children}
          </Animated.View>
        </GestureDetector>
      </KeyboardAvoidingContainer>
    </BackDropWrapper>
  );
}

/**
 * In a window wider than 430 the sheet stops growing and stays centred.
 */
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    maxWidth: 430,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: tavioColors.Mono750,
  },
});
