import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CloseIcon } from '../../icons';
import { tavioColors, tavioTypography } from '../../tokens';
import { Bubble, type BubbleProps } from './Bubble';
import { BUBBLE_GEOMETRY } from './geometry';

interface CoachMarksProps extends Pick<BubbleProps, 'bubblePosition' | 'tailPosition' | 'style'> {
  text: string;
  /** 20 by 20, before the text. */
  icon?: ReactElement;
  /** Shows the close cross. Without it only the screen takes the hint away. */
  onCloseButtonPressed?: () => void;
}

/** A hint of one line that points at the control it is about. */
export function CoachMarks({ text, icon, onCloseButtonPressed, ...bubble }: CoachMarksProps) {
  const { t } = useTranslation();
  return (
    <Bubble {...bubble} bubbleGeometry={BUBBLE_GEOMETRY}>
      <View role="tooltip" style={styles.row}>
        {icon && <View style={styles.icon}>{icon}</View>}
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
        {onCloseButtonPressed && (
          <Pressable
            role="button"
            aria-label={t('CLOSE')}
            hitSlop={10}
            onPress={() => onCloseButtonPressed()}
            style={styles.cross}
          >
            <CloseIcon width={16} color={tavioColors.Mono500} />
          </Pressable>
        )}
      </View>
    </Bubble>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 4 },
  text: {
    ...tavioTypography.SubtitleSB14,
    flexShrink: 1,
    marginRight: 4,
    color: tavioColors.Violet700,
  },
  cross: { padding: 4 },
});
