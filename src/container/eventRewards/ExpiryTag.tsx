/*
 * Draws a small label with the formatted end date of a reward, in a font that the caller may
 * choose.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { formatToYYMMDD } from '@/utils/time/dateFormat';

interface ExpiryTagProps {
  endedAt: string;
  textStyle?: TextStyle;
}

/** Until when a reward can be asked for. */
export function ExpiryTag({ endedAt, textStyle = typography.caption_1 }: ExpiryTagProps) {
  const { t } = useTranslation();
  // styles.text comes last, so its colour wins over one in textStyle.
  return (
    <View style={styles.tag}>
      <Text style={[textStyle, styles.text]}>
        {t('CLAIM_EXPIRED_AT', { date: formatToYYMMDD(endedAt) })}
      </Text>
    </View>
  );
}

/**
 * alignSelf keeps the tag as wide as its text, where a column would otherwise stretch it.
 */
const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: colors.mono700,
  },
  text: { color: colors.mono300 },
});
