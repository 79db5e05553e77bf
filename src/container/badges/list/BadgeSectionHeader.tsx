/*
 * Draws the heading above the badges of one type: its name, a button that asks for an explanation
 * of the type, and a note at the right when there are no badges. Whether the type counts as empty
 * is decided by the caller.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { InfoIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface BadgeSectionHeaderProps {
  /** The type's name, as the server words it. */
  title: string;
  /**
   * True only once it is certain that the type has no badges; while more pages may come the note
   * stays away.
   */
  isEmpty: boolean;
  onInfoIconPress: () => void;
}

export function BadgeSectionHeader({ title, isEmpty, onInfoIconPress }: BadgeSectionHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.line}>
      <Text role="heading" style={tavioTypography.TitleSB18}>
        {title}
      </Text>
      <Pressable
        role="button"
        aria-label={t('ABOUT', { subject: title })}
        hitSlop={4}
        onPress={onInfoIconPress}
      >
        <InfoIcon width={20} color={tavioColors.Mono400} />
      </Pressable>
      {isEmpty && (
        <Text numberOfLines={1} style={styles.empty}>
          {t('MY_BADGE_EMPTY_PLACE_HOLDER')}
        </Text>
      )}
    </View>
  );
}

/**
 * The note takes the width that the title and button leave, which lets it align to the right edge
 * and be cut to one line.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 32,
    paddingBottom: 16,
  },
  empty: {
    ...tavioTypography.BodyM14,
    flex: 1,
    color: tavioColors.Mono500,
    textAlign: 'right',
  },
});
