import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { colors, typography } from '@/design-system/tokens';

interface CheckMarkProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
}

/** Only the mark takes touches: a fan who reads along with a finger should not agree by it. */
export const CheckMark = ({ label, isChecked, onPress }: CheckMarkProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isChecked}
    aria-label={label}
    onPress={onPress}
    style={styles.mark}
  >
    <Image
      source={assets.ICON_CHECK_MONO300}
      tintColor={isChecked ? colors.violet500 : colors.mono600}
      style={styles.markIcon}
    />
  </Pressable>
);

interface CheckBoxItemProps {
  text: string;
  checkerState: boolean;
  onCheck: () => void;
  /** With it, a chevron leads to the text that is agreed to. */
  onPress?: () => void;
}

export const CheckBoxItem = ({ text, checkerState, onCheck, onPress }: CheckBoxItemProps) => (
  <View style={styles.row}>
    <CheckMark label={text} isChecked={checkerState} onPress={onCheck} />
    <Text style={styles.label}>{text}</Text>
    {onPress && (
      <Pressable role="link" aria-label={text} onPress={onPress} style={styles.chevron}>
        <Image
          source={assets.ICON_CHEVRON_RIGHT}
          tintColor={colors.mono500}
          style={styles.chevronIcon}
        />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  // Both take touches on 48 by 48 points, and no more room than their icons.
  mark: { margin: -9, padding: 9 },
  markIcon: { width: 30, height: 30 },
  label: { ...typography.paragraph_1, flex: 1, color: colors.tavioWhite },
  chevron: { margin: -12, padding: 12 },
  chevronIcon: { width: 24, height: 24 },
});
