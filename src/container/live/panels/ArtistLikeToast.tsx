/*
 * Places one line of text near the bottom of its parent and runs its whole appearance as a single
 * style animation that starts on mount. There is no timer or state here: once the animation is
 * over the toast is transparent but still mounted, and the parent decides when it goes. The text
 * is put together from the member's name and the fan's own nickname.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetMe } from '@/data';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useMemberAsSubject } from './useMemberAsSubject';

interface ArtistLikeToastProps {
  memberName?: string;
  isKeyboardVisible: boolean;
}

/** Says whose message the member likes, for as long as the burst of the heart lasts. */
export function ArtistLikeToast({ memberName, isKeyboardVisible }: ArtistLikeToastProps) {
  const { t } = useTranslation();
  const artist = useMemberAsSubject(memberName);
  // While the fan's record is missing the sentence is shown with an empty nickname, not held back.
  const nickname = useGetMe().meData?.nickname ?? '';
  const { bottom } = useSafeAreaInsets();
  // The bottom inset counts only while the keyboard is hidden. With an inset of 34 the toast sits
  // at 154, and with the keyboard up at 120.
  return (
    <View style={[styles.place, { bottom: isKeyboardVisible ? 120 : 120 + bottom }]}>
      <Animated.View role="status" style={styles.toast}>
        <LinearGradient
          colors={['#F1629BF2', '#FDB7D8F2']}
          // At 45 degrees, for a line of text.
          start={{ x: 0.2, y: 2.2 }}
          end={{ x: 0.8, y: -1.2 }}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.box}>
          <Text style={styles.text}>{t('LIVE_SESSION_LIKE_TOAST', { artist, nickname })}</Text>
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The resting pose, shared by the two middle keyframes so that the toast stands still between
 * them. The last keyframe spreads it too and changes only the opacity, so the toast fades in place
 * without sinking.
 */
const there = { opacity: 1, transform: [{ translateY: 0 }] };

/**
 * The keyframes are shares of 3600 ms: 8.333% is 300 ms and 91.667% is 3300 ms, so a new duration
 * also stretches the rise and the fade. The fill mode "both" holds the first pose before the start
 * and the transparent last one afterwards, so the toast doesn't flash back.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, alignItems: 'center' },
  // It rises in 300 ms, stays for 3 s and fades in 300 ms.
  toast: {
    maxWidth: '100%',
    borderRadius: 8,
    overflow: 'hidden',
    animationName: {
      '0%': { opacity: 0, transform: [{ translateY: 50 }] },
      '8.333%': there,
      '91.667%': there,
      '100%': { ...there, opacity: 0 },
    },
    animationDuration: 3600,
    animationTimingFunction: 'ease-in-out',
    animationFillMode: 'both',
  },
  box: {
    paddingHorizontal: 19,
    paddingVertical: 11,
    borderWidth: 1,
    borderColor: tavioColors.Dim30Mono0,
    borderRadius: 8,
    backgroundColor: '#00000026',
  },
  text: { ...tavioTypography.BodyM14, textAlign: 'center', color: tavioColors.Mono0 },
});
