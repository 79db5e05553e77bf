/*
 * Shows one archive count as a square icon button with the shortened number and a caption below.
 * The type picks both the icon and the caption, so a caller passes only a type, a value and what
 * to do on a press. Only the square reacts to touch; the number and caption lie outside the
 * pressable.
 */
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { ValueOf } from '@/utils/constantRecord';
import { formatBigNumbersWithDecimal } from '@/utils/numberFormat';

/**
 * The const assertion keeps the values as literals, so ButtonType becomes 'collection' |
 * 'favorite' | 'fan' and not string. A new type also needs an entry in collectionIcons and in
 * captions, which are both looked up by these values.
 */
export const COLLECTION_BUTTON_TYPES = {
  COLLECTION: 'collection',
  FAVORITE: 'favorite',
  FAN: 'fan',
} as const;
type ButtonType = ValueOf<typeof COLLECTION_BUTTON_TYPES>;

/**
 * Exported because the status sheet shows the same icons beside its counts.
 */
export const collectionIcons = {
  collection: assets.ICON_RECORD,
  favorite: assets.ICON_FILL_HEART,
  fan: assets.ICON_FAN,
};

interface CollectionIconButtonProps {
  type: ButtonType;
  value: number;
  /** What the artist's fans are called. */
  fandom?: string;
  onPress: () => void;
}

/** One number of the archive, rounded, under its sign. */
export function CollectionIconButton({ type, value, fandom, onPress }: CollectionIconButtonProps) {
  const { t } = useTranslation();
  // Two captions are translated, while the one for fans is the name passed in. A caller showing
  // the 'fan' type should therefore give fandom, which is also the button's spoken label.
  const captions = {
    collection: t('MIMORA_TAB_ARCHIVE_SUMMARY_BUTTON_ARCHIVE'),
    favorite: t('MIMORA_TAB_ARCHIVE_SUMMARY_BUTTON_LIKE'),
    fan: fandom,
  };
  return (
    <View style={styles.column}>
      <Pressable
        role="button"
        aria-label={captions[type]}
        onPress={onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Image source={collectionIcons[type]} alt="" style={styles.icon} />
      </Pressable>
      <Text style={styles.value}>{formatBigNumbersWithDecimal(value)}</Text>
      <Text numberOfLines={1} style={styles.caption}>
        {captions[type]}
      </Text>
    </View>
  );
}

/**
 * The column is fixed at 88 wide, wider than the 56 button, so that captions have some room. A
 * caption that is still too long is cut to one line.
 */
const styles = StyleSheet.create({
  column: { width: 88, alignItems: 'center' },
  button: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: tavioColors.Mono750,
  },
  pressed: { backgroundColor: tavioColors.Mono700 },
  icon: { width: 24, height: 24 },
  value: { ...tavioTypography.SubtitleSB16, marginTop: 8 },
  caption: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
});
