/*
 * Draws the bar above a profile section and, if the section is private, a fading glow and a small
 * label with a lock below it. The caller decides on isPrivate.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LockIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Begins a section. One that others don't see is marked, with a glow that reaches into it. */
export function SectionDivider({ isPrivate }: { isPrivate: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={styles.divider}>
      <View style={styles.bar} />
      {isPrivate && (
        <>
          <LinearGradient
            colors={['rgba(75, 32, 191, 0.30)', 'rgba(75, 32, 191, 0.00)']}
            style={styles.glow}
          />
          <View style={styles.pill}>
            <LockIcon width={12} color={tavioColors.Violet300} />
            <Text style={styles.text}>{t('ONLY_ME')}</Text>
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Used for the bar's height and for the glow's offset, so the two stay in step: 16 of padding and
 * 4 of bar put the glow at 20, right under the bar.
 */
const BAR = 4;

/**
 * The glow is placed absolutely, so its 80 add nothing to the divider's height. The 16 in its top
 * repeats the vertical padding and has to change with it. The pill comes later in the tree and is
 * therefore drawn over the glow.
 */
const styles = StyleSheet.create({
  divider: { paddingVertical: 16 },
  bar: { height: BAR, backgroundColor: tavioColors.Mono800 },
  glow: { position: 'absolute', top: 16 + BAR, left: 0, right: 0, height: 80 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    marginTop: 12,
    marginLeft: 16,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: tavioColors.Dim20Violet500,
  },
  text: { ...tavioTypography.CaptionSB12, color: tavioColors.Violet300 },
});
