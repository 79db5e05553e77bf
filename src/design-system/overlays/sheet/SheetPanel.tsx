import { useState, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { size } from '../../theme';
import { tavioColors, tavioTypography } from '../../tokens';
import { SheetButtons, type SheetButtonsProps } from './SheetButtons';
import type { SheetMotion } from './useSheetMotion';

export interface SheetPanelProps extends SheetButtonsProps {
  children?: ReactNode;
  title?: string;
  /** Drawn under the title. */
  HeaderComponent?: ReactNode;
  /** Without it the sheet is as high as its content, up to three quarters of the window. */
  bottomSheetHeight?: number;
  /** The body scrolls; default true. */
  isScrollView?: boolean;
  /** Drawn between the body and the buttons. */
  FixedContent?: ReactNode;
  childrenScrollViewStyle?: StyleProp<ViewStyle>;
  motion: SheetMotion;
}

const DRAG_SLOP = 5;
const MAX_SHARE_OF_WINDOW = 0.75;

/** The sheet itself. It can be dragged anywhere, or by its header alone when its body scrolls. */
export function SheetPanel({
  children,
  title,
  HeaderComponent,
  bottomSheetHeight,
  isScrollView = true,
  FixedContent,
  childrenScrollViewStyle,
  motion,
  ...buttons
}: SheetPanelProps) {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [bodyHeight, setBodyHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  // Heights that differ by less than a point are equal and only rounded.
  const isScrollable = !isScrollView || contentHeight >= bodyHeight + 1;
  const bodySize = bottomSheetHeight ? styles.fillingBody : styles.shrinkingBody;

  return (
    <GestureDetector gesture={motion.drag(DRAG_SLOP).enabled(!isScrollable)}>
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={title}
        style={[
          styles.sheet,
          {
            height: bottomSheetHeight,
            maxHeight: bottomSheetHeight ?? window.height * MAX_SHARE_OF_WINDOW,
            paddingBottom: bottom,
          },
          motion.style,
        ]}
      >
        <GestureDetector gesture={motion.drag(DRAG_SLOP).enabled(isScrollable)}>
          <View style={styles.header}>
            <View style={styles.grabber} />
            {title ? (
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
            ) : null}
            {HeaderComponent}
          </View>
        </GestureDetector>
        {isScrollView ? (
          <ScrollView
            // A body that fits leaves every touch to the sheet.
            scrollEnabled={isScrollable}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}
            onContentSizeChange={(_, height) => setContentHeight(height)}
            style={[styles.body, bodySize]}
            contentContainerStyle={[
              styles.scrolledContent,
              isScrollable && styles.endOfScrolledContent,
              childrenScrollViewStyle,
            ]}
          >
            {children}
          </ScrollView>
        ) : (
          <View style={[styles.body, bodySize, styles.plainContent, childrenScrollViewStyle]}>
            {children}
          </View>
        )}
        {FixedContent}
        <SheetButtons {...buttons} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    maxWidth: size.TAVIO_MAX_WIDTH,
    alignItems: 'center',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: tavioColors.Mono750,
  },
  header: { width: '100%', gap: 5 },
  grabber: {
    alignSelf: 'center',
    width: 48,
    height: 6,
    marginTop: 12,
    marginBottom: 4,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono600,
  },
  title: { ...tavioTypography.TitleSB20, paddingHorizontal: 24, paddingVertical: 12 },
  body: { width: '100%' },
  fillingBody: { flex: 1 },
  shrinkingBody: { flexGrow: 0, flexShrink: 1 },
  scrolledContent: { paddingHorizontal: 24, paddingVertical: 16 },
  endOfScrolledContent: { paddingBottom: 40 },
  plainContent: { paddingHorizontal: 24 },
});
