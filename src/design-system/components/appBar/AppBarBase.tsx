import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { APP_BAR_THEME, size } from '../../theme';
import { FlavorRibbon } from './FlavorRibbon';

export interface AppBarBaseProps {
  /** One of the screens behind the tabs at the bottom. */
  isTabScreen?: boolean;
  left?: ReactNode;
  /** A text, or an element that is shown as it is. */
  title?: ReactNode;
  /** From left to right. */
  right?: readonly ReactNode[];
  style?: StyleProp<ViewStyle>;
}

/** The bar's layout. Where it is empty, touches reach what lies below. */
export function AppBarBase({ isTabScreen, left, title, right, style }: AppBarBaseProps) {
  return (
    <>
      <View style={[styles.bar, isTabScreen && styles.tabBar, style]}>
        <View style={styles.slot}>{left}</View>
        <View style={styles.title}>
          {typeof title === 'string' ? (
            <Text role="heading" style={[APP_BAR_THEME.title, styles.titleText]}>
              {title}
            </Text>
          ) : (
            title
          )}
        </View>
        <View style={styles.slot}>{Children.toArray(right)}</View>
      </View>
      {isTabScreen && <FlavorRibbon />}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    width: '100%',
    height: size.TAVIO_TOP_APP_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    paddingVertical: 4,
    pointerEvents: 'box-none',
  },
  tabBar: { paddingLeft: 16 },
  slot: { flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'box-none' },
  title: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 80,
    right: 80,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'visible',
    pointerEvents: 'box-none',
  },
  titleText: { textAlign: 'center' },
});
