import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { late } from '@/core/firstScreen';
import { useInAppNotificationStore } from '@/stores/inAppNotificationStore';
import { useSharedUIStore } from '@/stores/SharedUIStore';
import { Dispensable } from '../components/failure/Dispensable';

const TavioBottomToast = late(async () => (await import('./toast')).TavioBottomToast);
const TavioForegroundPush = late(async () => (await import('./toast')).TavioForegroundPush);

/** What stands above everything else, outside the navigation: the bottom toast and the push banner. */
export function FloatingNotices() {
  const isToastShown = useSharedUIStore((state) => state.bottomToastState);
  const hasNotification = useInAppNotificationStore((state) => !!state.inAppNotification);
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      {isToastShown && (
        <View style={[styles.bottomToast, { bottom: bottom + 94 }]}>
          <Dispensable onFailure={() => useSharedUIStore.getState().setBottomToastState(false)}>
            <TavioBottomToast />
          </Dispensable>
        </View>
      )}
      {hasNotification && (
        <Dispensable
          onFailure={() => useInAppNotificationStore.getState().clearInAppNotification()}
        >
          <TavioForegroundPush />
        </Dispensable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bottomToast: {
    position: 'absolute',
    alignSelf: 'center',
    borderRadius: 8,
    boxShadow: '4px 10px 12px rgba(0, 0, 0, 0.12)',
  },
});
