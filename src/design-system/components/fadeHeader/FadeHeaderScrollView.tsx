import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { tavioColors } from '../../tokens';
import { FadeHeader } from './FadeHeader';

interface FadeHeaderScrollViewProps {
  /** Of the page, and of the bar that fades in over it. */
  backgroundColor?: ColorValue;
  children: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A page that begins at the very top of the screen, with a bar that fades in as it is scrolled. */
export function FadeHeaderScrollView({
  backgroundColor = tavioColors.Mono900,
  children,
  contentContainerStyle,
}: FadeHeaderScrollViewProps) {
  const offset = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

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
      <FadeHeader offset={offset} backgroundColor={backgroundColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center' },
});
