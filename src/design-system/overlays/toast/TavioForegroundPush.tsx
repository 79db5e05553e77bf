import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useInAppNotificationStore } from '@/stores/inAppNotificationStore';
import { tavioColors, typography } from '../../tokens';

/** The banner for a push message that arrives while the app is in front. */
export function TavioForegroundPush() {
  const { inAppNotification, clearInAppNotification } = useInAppNotificationStore();
  const { top } = useSafeAreaInsets();
  const opacity = useSharedValue(0);
  const banner = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const id = inAppNotification?.id;

  useEffect(() => {
    if (id === undefined) return;
    const fadeOut = withTiming(0, { duration: 200 }, (isComplete) => {
      if (isComplete) scheduleOnRN(clearInAppNotification);
    });
    opacity.set(withSequence(withTiming(0.95, { duration: 300 }), withDelay(3500, fadeOut)));
  }, [id, opacity, clearInAppNotification]);

  if (!inAppNotification) return null;
  const { title, body, onPress } = inAppNotification;

  return (
    <View style={[styles.place, { top }]}>
      <Animated.View role="alert" style={[styles.banner, banner]}>
        <Pressable role="button" onPress={onPress} style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.body}>{body}</Text>
        </Pressable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  banner: {
    width: '90%',
    maxWidth: 396,
    marginTop: 8,
    paddingHorizontal: 24,
    paddingVertical: 20,
    borderRadius: 8,
    backgroundColor: tavioColors.Mono200,
    boxShadow: '4px 10px 12px rgba(0, 0, 0, 0.12)',
  },
  texts: { gap: 8 },
  title: { ...typography.title_4, color: tavioColors.Mono900 },
  body: { ...typography.subtitle_2, color: tavioColors.Mono600 },
});
