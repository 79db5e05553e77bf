import type { ReactElement } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { tavioColors } from '../../tokens';

interface RichTextProps extends Omit<TextProps, 'children'> {
  /** A text's key, or a text that is already translated. */
  i18nKey: string;
  values?: Record<string, string | number>;
  /** What draws the spans of each tag; one that can be pressed makes a link. */
  tags?: Record<string, ReactElement>;
}

/**
 * A text with tags. Its `strong` parts stand out in violet, unless the caller says otherwise.
 *
 * @example <RichText i18nKey="SIGN_IN_CODE_DESC" values={{ email }} tags={{ email: <Text style={…} /> }} />
 */
export function RichText({ i18nKey, values, tags, ...props }: RichTextProps) {
  const { t } = useTranslation();
  return (
    <Text {...props}>
      <Trans
        // A name such as "a<b" is no tag.
        defaults={t(i18nKey, { ...values, interpolation: { escapeValue: true } })}
        shouldUnescape
        components={{ strong: <Text style={styles.strong} />, ...tags }}
      />
    </Text>
  );
}

const styles = StyleSheet.create({ strong: { color: tavioColors.Violet300 } });
