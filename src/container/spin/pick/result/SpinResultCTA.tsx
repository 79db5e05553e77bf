/*
 * Draws the footer of the result, with one way to the other cards and one to the end of the spin.
 * It keeps no state: its opacity follows a shared value of the reveal, while the parent decides
 * through disabled when the buttons may be pressed.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Reveal } from '@/container/reveal';
import { SolidButton, TextButton } from '@/design-system/components/buttons';
import { ChevronRightIcon } from '@/design-system/icons';
import { size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';

interface SpinResultCTAProps {
  reveal: Reveal;
  /**
   * Needed beside the opacity, because a transparent button still takes touches. Without it the
   * fan could leave before the result is shown.
   */
  disabled: boolean;
  onOtherSpinResultButtonClick: () => void;
  onSpinFinishButtonClick: () => void;
}

export function SpinResultCTA({
  reveal: { layoutOpacity },
  disabled,
  onOtherSpinResultButtonClick,
  onSpinFinishButtonClick,
}: SpinResultCTAProps) {
  const { t } = useTranslation();
  // Added to the padding and not to the position, so that the background reaches the edge of the
  // screen: an inset of 34 gives a padding of 46.
  const { bottom } = useSafeAreaInsets();
  // The shared value is read inside the animated style, so the fade runs without rendering this
  // component again.
  const fadeIn = useAnimatedStyle(() => ({ opacity: layoutOpacity.get() }));
  return (
    <Animated.View style={[styles.footer, { paddingBottom: bottom + 12 }, fadeIn]}>
      <TextButton
        text={t('SPIN_RESULT_UNSELECTED_CTA')}
        color="Secondary"
        disabled={disabled}
        RightIcon={ChevronRightIcon}
        containerStyle={styles.others}
        onPress={onOtherSpinResultButtonClick}
      />
      <View style={styles.done}>
        <SolidButton
          text={t('DONE')}
          disabled={disabled}
          onPress={() => onSpinFinishButtonClick()}
        />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    maxWidth: size.TAVIO_MAX_WIDTH,
    alignSelf: 'center',
    gap: 16,
    paddingTop: 8,
    paddingHorizontal: 16,
    backgroundColor: tavioColors.Mono900,
  },
  others: { alignSelf: 'center' },
  done: { flexDirection: 'row' },
});
