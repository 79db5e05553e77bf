import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckedCircleIcon } from '@/design-system/icons';
import { colors, typography } from '@/design-system/tokens';
import { URIImageLoader } from '../../images';

interface OutlinedLabelAvatarProps {
  onPress: () => void;
  focused?: boolean;
  imageUrl: string;
  labelText: string;
  /** Only dims it: it can still be pressed. */
  disabled?: boolean;
}

/** A person to choose, with their name. */
export const OutlinedLabelAvatar = memo(function OutlinedLabelAvatar({
  onPress,
  focused = false,
  imageUrl,
  labelText,
  disabled = false,
}: OutlinedLabelAvatarProps) {
  return (
    <Pressable
      role="button"
      aria-pressed={focused}
      aria-selected={focused}
      onPress={() => onPress()}
      style={styles.column}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.frame, (pressed || focused) && styles.strongFrame]}>
            <URIImageLoader uri={imageUrl} width={56} height={56} style={styles.disc} />
            {(disabled || focused) && <View style={[styles.disc, styles.veil]} />}
          </View>
          {focused && (
            <View style={styles.mark}>
              <CheckedCircleIcon width={16} color={colors.violet300} />
            </View>
          )}
          <Text
            numberOfLines={1}
            style={[styles.label, (focused || (pressed && !disabled)) && styles.strongLabel]}
          >
            {labelText}
          </Text>
        </>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4, width: 80, height: 92 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderWidth: 1,
    borderRadius: 32,
    borderColor: colors.mono600,
  },
  strongFrame: { borderWidth: 2, borderColor: colors.violet500 },
  disc: { width: 56, height: 56, borderRadius: 28 },
  veil: { position: 'absolute', backgroundColor: colors.tavioDim, opacity: 0.7 },
  mark: { position: 'absolute', top: 46, right: 8 },
  label: { ...typography.paragraph_3, color: colors.mono500 },
  strongLabel: { color: colors.tavioWhite },
});
