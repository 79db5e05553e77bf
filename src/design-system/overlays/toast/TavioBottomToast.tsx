import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSharedUIStore } from '@/stores/SharedUIStore';
import { colors } from '../../tokens';

/** A small box for content of the caller's own, who also takes it away. The root places it. */
export function TavioBottomToast() {
  const { bottomToastContent, setBottomToastState } = useSharedUIStore();
  const { width } = useWindowDimensions();

  return (
    <Animated.View style={[styles.toast, { maxWidth: width - 32 }]}>
      <Pressable
        role="status"
        aria-live="polite"
        onPress={() => setBottomToastState(false)}
        style={styles.box}
      >
        {bottomToastContent}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    flexShrink: 1,
    alignSelf: 'center',
    animationName: { from: { opacity: 0 } },
    animationDuration: 300,
  },
  box: {
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 8,
    backgroundColor: colors.mono600,
  },
});
