/*
 * Draws a ready-made SVG code in a white square, with the nickname and a hint beneath it. The
 * caller decides the outer side of the square, and the spacing comes from the layout constants
 * that the skeleton uses too.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { BalancedText } from '@/design-system/components/texts';
import { colors, typography } from '@/design-system/tokens';
import {
  QR_CONTENT_MARGIN_BOTTOM,
  QR_CONTENT_MARGIN_TOP,
  QR_IMAGE_PADDING,
  TEXT_HORIZONTAL_PADDING,
  TEXT_ROW_GAP,
} from './layout';

interface MyQRCodeProps {
  /** The drawing of the code. */
  svg: string;
  nickname: string;
  size: number;
}

/** What the fan holds up to a booth's scanner. */
export function MyQRCode({ svg, nickname, size }: MyQRCodeProps) {
  const { t } = useTranslation();
  // React Native counts padding as part of the width, so the drawing has to shrink by it on both
  // sides: a size of 238 leaves 238 - 40 = 198.
  const side = size - 2 * QR_IMAGE_PADDING;
  return (
    <View style={styles.content}>
      <View
        role="img"
        aria-label={t('MY_PAGE_QR_TITLE')}
        style={[styles.box, { width: size, height: size }]}
      >
        <SvgXml xml={svg} width={side} height={side} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.nickname}>{nickname}</Text>
        <BalancedText style={styles.hint}>{t('MY_PAGE_QR_DESC')}</BalancedText>
      </View>
    </View>
  );
}

/**
 * The padding of the box is more than looks: scanners need a light margin around a code, and the
 * screen behind it is dark.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: QR_CONTENT_MARGIN_TOP },
  box: {
    marginBottom: QR_CONTENT_MARGIN_BOTTOM,
    padding: QR_IMAGE_PADDING,
    borderRadius: 16,
    backgroundColor: colors.tavioWhite,
  },
  texts: { gap: TEXT_ROW_GAP, paddingHorizontal: TEXT_HORIZONTAL_PADDING },
  nickname: { ...typography.title_2, color: colors.tavioWhite, textAlign: 'center' },
  hint: { ...typography.paragraph_2, color: colors.mono400, textAlign: 'center' },
});
