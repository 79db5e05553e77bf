import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { clearServerData } from '@/data';
import { colors, typography } from '../../tokens';

interface InlineErrorOccurredViewProps {
  loadedFailedTitle?: string;
  loadedFailedDescription?: string;
  retryButtonText?: string;
  /** Without it there is no button. */
  onRefresh?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A part of a screen that could not be loaded, such as a tab under its own app bar. */
export function InlineErrorOccurredView({
  loadedFailedTitle,
  loadedFailedDescription,
  retryButtonText,
  onRefresh,
  style,
}: InlineErrorOccurredViewProps) {
  const retry = () => {
    clearServerData();
    onRefresh?.();
  };

  return (
    <View role="alert" style={[styles.block, style]}>
      <Text role="heading" style={styles.title}>
        {loadedFailedTitle}
      </Text>
      <Text style={styles.description}>{loadedFailedDescription}</Text>
      {onRefresh && (
        <Pressable
          role="button"
          onPress={retry}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.buttonText}>{retryButtonText}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    // Not "flex: 1", for which a phone passes over a height that the caller gives.
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 50,
  },
  title: { ...typography.title_2, color: colors.mono500, textAlign: 'center', marginBottom: 16 },
  description: {
    ...typography.subtitle_2,
    color: colors.mono500,
    textAlign: 'center',
    marginBottom: 36,
  },
  button: {
    width: 163,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.tavioWhite,
  },
  pressed: { opacity: 0.7 },
  buttonText: { ...typography.subtitle_1, color: colors.tavioWhite },
});
