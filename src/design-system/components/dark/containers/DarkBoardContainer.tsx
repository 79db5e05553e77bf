import { Fragment, memo } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';

interface DarkBoardContainerProps {
  titleValuePairList: readonly { title: string; value: string }[];
  outerContainerStyle?: StyleProp<ViewStyle>;
}

/** A few numbers side by side. */
export const DarkBoardContainer = memo(function DarkBoardContainer({
  titleValuePairList,
  outerContainerStyle,
}: DarkBoardContainerProps) {
  return (
    <View style={[styles.board, outerContainerStyle]}>
      {titleValuePairList.map(({ title, value }, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.divider} />}
          <View style={styles.cell}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  board: {
    flexDirection: 'row',
    height: 72,
    marginHorizontal: 20,
    borderRadius: 12,
    backgroundColor: colors.mono750,
  },
  divider: { width: 1, backgroundColor: colors.mono700 },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...typography.title_5, color: colors.violet100, textAlign: 'center' },
  value: { ...typography.title_1, color: colors.violet300 },
});
