/*
 * Lays out a section's heading on one line with a chevron button at its end, and leaves the press
 * to the section that uses it.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChevronRightIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface MainSectionTitleProps {
  title: string;
  /** Opens the whole list. */
  onRightButtonPress: () => void;
}

export function MainSectionTitle({ title, onRightButtonPress }: MainSectionTitleProps) {
  const { t } = useTranslation();
  // The button holds nothing but an icon, so its label joins the title to the translated VIEW_ALL
  // and tells screen readers which list it opens.
  return (
    <View style={styles.row}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Pressable
        role="button"
        aria-label={`${title}: ${t('VIEW_ALL')}`}
        onPress={onRightButtonPress}
        style={styles.button}
      >
        <ChevronRightIcon color={tavioColors.Mono500} />
      </Pressable>
    </View>
  );
}

/**
 * The title takes the free width and pushes the button to the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingLeft: 16,
    paddingRight: 12,
    paddingVertical: 2,
  },
  title: { ...tavioTypography.TitleSB20, flex: 1 },
  button: { padding: 8 },
});
