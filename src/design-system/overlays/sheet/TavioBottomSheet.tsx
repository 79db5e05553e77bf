import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SharedUIStore, useSharedUIStore } from '@/stores/SharedUIStore';
import { PressGate } from '../../hooks/useDebouncedPress';
import { colors } from '../../tokens';
import { BackDropWrapper } from '../dialog';
import { GrabStrip } from './GrabStrip';
import { useSheetMotion } from './useSheetMotion';

/** More than the system waits before it scrolls, so that a list in the sheet scrolls first. */
const DRAG_SLOP = 10;

/**
 * The app-wide sheet. The root draws it while the shared store says that it is open; the sheet tells
 * the store when the user has closed it.
 */
export function TavioBottomSheet() {
  const { bottomSheetContent, bottomSheetStyleProps } = useSharedUIStore();
  const { isLightMode, containerStyle } = bottomSheetStyleProps;
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  const motion = useSheetMotion(() => {
    SharedUIStore.getState().setBottomSheetState(false);
    SharedUIStore.getState().bottomSheetStyleProps.onBottomSheetClose?.();
  });
  const onFirstDrawn = useEffectEvent(() => motion.slideIn());
  useEffect(() => onFirstDrawn(), []);

  return (
    <BackDropWrapper
      onClose={() => motion.slideOut('closed')}
      wrapperStyle={styles.place}
      dimStyle={motion.dimStyle}
    >
      <GestureDetector gesture={motion.drag(DRAG_SLOP)}>
        <Animated.View
          role="dialog"
          aria-modal
          style={[
            styles.sheet,
            {
              width: Math.min(width, 430),
              paddingBottom: bottom,
              backgroundColor: isLightMode ? colors.tavioWhite : colors.mono750,
            },
            containerStyle,
            motion.style,
          ]}
        >
          <GrabStrip color={isLightMode ? colors.mono200 : colors.mono600} />
          <PressGate value={motion.mayAct}>{bottomSheetContent}</PressGate>
        </Animated.View>
      </GestureDetector>
    </BackDropWrapper>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'flex-end' },
  sheet: {
    minHeight: 316,
    maxHeight: 812,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
});
