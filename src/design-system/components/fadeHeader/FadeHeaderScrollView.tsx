import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { size } from '../../theme';
import { tavioColors } from '../../tokens';
import { AppBar, AppBarVariant } from '../appBar';

interface FadeHeaderScrollViewProps {
  /** Of the page, and of the bar that fades in over it. */
  backgroundColor?: ColorValue;
  children: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The share of the screen's height after which the bar is fully there. */
const FADES_WITHIN = 0.4;

/** A page that begins at the very top of the screen, with a bar that fades in as it is scrolled. */
export function FadeHeaderScrollView({
  backgroundColor = tavioColors.Mono900,
  children,
  contentContainerStyle,
}: FadeHeaderScrollViewProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const fadeLength = FADES_WITHIN * useSafeAreaFrame().height;
  const offset = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  const fading = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, offset.get() / fadeLength)),
  }));

  return (
    <View style={styles.page}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        style={{ backgroundColor }}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        {children}
      </Animated.ScrollView>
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
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
