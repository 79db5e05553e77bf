import { useEffect, useRef } from 'react';
import { Dimensions, StyleSheet, Text, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ToastStatus, useToastStore } from '@/stores/toastStore';
import { tavioColors, tavioTypography } from '../../tokens';
import { OverlayPortal } from '../OverlayPortal';

const SLIDE = 300;
const REST = 2000;

const BACKGROUND = {
  [ToastStatus.SUCCESS]: tavioColors.Violet700,
  [ToastStatus.INFO]: tavioColors.Mono650,
};

/** The one toast of the app. The root draws it while the toast store says that one is visible. */
export function Toast() {
  const { type, message, persist } = useToastStore();
  const { bottom } = useSafeAreaInsets();
  const screenHeight = Dimensions.get('screen').height;
  const offset = useSharedValue(screenHeight);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const box = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(offset.get(), 0) }],
  }));

  useEffect(() => {
    const close = () => {
      useToastStore.getState().onClose();
      useToastStore.getState().resetToast();
    };
    const leave = () => {
      const below = Dimensions.get('screen').height / 2;
      offset.set(withTiming(below, { duration: SLIDE, easing: Easing.in(Easing.ease) }));
      timer.current = setTimeout(close, SLIDE);
    };

    offset.set(withTiming(0, { duration: SLIDE, easing: Easing.out(Easing.ease) }));
    if (persist) {
      clearTimeout(timer.current);
      timer.current = undefined;
    } else {
      // A message that takes the place of another one leaves when the first was to leave.
      timer.current ??= setTimeout(leave, SLIDE + REST);
    }
  }, [persist, offset]);

  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <OverlayPortal>
      <View style={styles.layer}>
        <Animated.View style={[styles.holder, { bottom: 120 + bottom }, box]}>
          <View
            role="status"
            aria-live="polite"
            style={[styles.box, { backgroundColor: BACKGROUND[type] }]}
          >
            <Text style={tavioTypography.BodyM14}>{message}</Text>
          </View>
        </Animated.View>
      </View>
    </OverlayPortal>
  );
}

const styles = StyleSheet.create({
  // What it covers for a moment can still be pressed.
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'none' },
  holder: {
    position: 'absolute',
    alignSelf: 'center',
    maxWidth: 400,
    paddingHorizontal: 16,
  },
  box: { paddingHorizontal: 20, paddingVertical: 12, borderRadius: 8 },
});
