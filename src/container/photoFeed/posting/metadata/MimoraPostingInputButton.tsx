/*
 * Draws one tappable row of the posting form: a label above an underlined line that holds the
 * chosen value or a translated placeholder, with a chevron beside it. It keeps no state. The
 * caller passes in the value, and a tap only calls onPress, so the text changes when the caller
 * renders it again.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChevronDownIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface MimoraPostingInputButtonProps {
  label: string;
  /** Nothing until the fan has chosen. */
  value?: string;
  onPress: () => void;
}

/** A row that leads to a choice, and then shows it. */
export function MimoraPostingInputButton({ label, value, onPress }: MimoraPostingInputButtonProps) {
  const { t } = useTranslation();
  // The text and the chevron share this colour, so both change together once there is a value.
  const color = value ? tavioColors.Mono0 : tavioColors.Mono500;
  return (
    <Pressable role="button" onPress={onPress} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View
        style={[styles.line, { borderColor: value ? tavioColors.Mono300 : tavioColors.Mono600 }]}
      >
        <Text numberOfLines={1} style={[styles.value, { color }]}>
          {value ?? t('MIMORA_DETAIL_SELECTOR_DEFAULT_TEXT')}
        </Text>
        <ChevronDownIcon width={20} color={color} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4 },
  label: { ...tavioTypography.BodyM14, color: tavioColors.Mono400 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    borderBottomWidth: 1,
  },
  value: { ...tavioTypography.SubtitleSB16, flex: 1 },
});
