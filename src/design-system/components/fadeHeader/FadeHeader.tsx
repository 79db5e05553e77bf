import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View, type ColorValue } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { size } from '../../theme';
import { tavioColors } from '../../tokens';
import { AppBar, AppBarVariant } from '../appBar';

interface FadeHeaderProps {
  /** How far the page is scrolled. */
  offset: SharedValue<number>;
  backgroundColor?: ColorValue;
}

/** The share of the screen's height after which the bar is fully there. */
const FADES_WITHIN = 0.4;

/** The bar over a page that begins at the very top of the screen. It fades in as the page is scrolled. */
export function FadeHeader({ offset, backgroundColor = tavioColors.Mono900 }: FadeHeaderProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const fadeLength = FADES_WITHIN * useSafeAreaFrame().height;
  const fading = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, offset.get() / fadeLength)),
  }));

  return (
    <>
      <Animated.View
        style={[
          styles.bar,
          { height: size.TAVIO_TOP_APP_BAR_HEIGHT + top, backgroundColor },
          fading,
        ]}
      />
      <View style={[styles.bar, { top }]}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={() => navigation.goBack()} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
