import { Image, StyleSheet, Text, View } from 'react-native';
import { SharedUIStore } from '@/stores/SharedUIStore';
import { assets } from '../../assets';
import { colors, typography } from '../../tokens';

let hiding: ReturnType<typeof setTimeout> | undefined;

/** Shows a message beside a check mark in the app-wide bottom toast, for so many milliseconds. */
export function showCheckToast(message: string, duration: number): void {
  const { setBottomToastContent, setBottomToastState } = SharedUIStore.getState();
  setBottomToastContent(
    <View style={styles.row}>
      <Image source={assets.ICON_CHECK_VIOLET400} style={styles.check} />
      <Text style={styles.message}>{message}</Text>
    </View>,
  );
  setBottomToastState(true);
  clearTimeout(hiding);
  hiding = setTimeout(() => setBottomToastState(false), duration);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 18, width: 335, maxWidth: '100%' },
  check: { width: 14, height: 14 },
  message: { ...typography.subtitle_2, flexShrink: 1, color: colors.tavioWhite },
});
