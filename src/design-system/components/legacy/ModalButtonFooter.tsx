import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View, type ColorValue } from 'react-native';
import { useDebouncedPress } from '../../hooks/useDebouncedPress';
import { colors, typography } from '../../tokens';

export interface ModalButtonFooterProps {
  onPress: () => void;
  buttonText?: string;
  buttonTextColor?: ColorValue;
  buttonColor?: ColorValue;
}

/** A button along the foot of an older modal, beside others of its kind. */
export const ModalButtonFooter = memo(function ModalButtonFooter({
  onPress,
  buttonText,
  buttonTextColor,
  buttonColor,
}: ModalButtonFooterProps) {
  const press = useDebouncedPress(onPress);
  // On its own white ground the light label of the dark modals could not be read.
  const textColor = buttonTextColor ?? (buttonColor ? colors.mono50 : colors.violet500);
  return (
    <View style={styles.footer}>
      <TouchableOpacity
        role="button"
        activeOpacity={1}
        onPress={() => press()}
        style={[styles.button, { backgroundColor: buttonColor ?? colors.tavioWhite }]}
      >
        <Text style={[typography.title_3, { color: textColor }]}>{buttonText}</Text>
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { flex: 1, borderTopWidth: 1, borderTopColor: colors.mono600 },
  button: { height: 70, alignItems: 'center', justifyContent: 'center' },
});
