import { memo } from 'react';
import { Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { ChevronRightIcon } from '@/design-system/icons';
import { colors, typography } from '@/design-system/tokens';

interface DarkButtonStackProps {
  onPress: () => void;
  buttonText: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A row that leads on, to stack with others. */
export const DarkButtonStack = memo(function DarkButtonStack({
  onPress,
  buttonText,
  containerStyle,
}: DarkButtonStackProps) {
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, containerStyle]}
    >
      {({ pressed }) => {
        const color = pressed ? colors.mono400 : colors.mono200;
        return (
          <>
            <Text numberOfLines={1} style={[styles.text, { color }]}>
              {buttonText}
            </Text>
            <ChevronRightIcon color={color} />
          </>
        );
      }}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    width: 335,
    maxWidth: '100%',
    height: 52,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.mono750,
  },
  pressed: { backgroundColor: colors.mono800 },
  text: { ...typography.subtitle_2, flexShrink: 1 },
});
