import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { CloseIcon, type IconComponent } from '../../icons';
import { tavioColors, tavioTypography } from '../../tokens';

export interface TooltipContentProps {
  /** A text or an element; without it the description stands alone. */
  title?: ReactNode;
  description?: ReactNode;
  maxWidth?: number;
  /** Stands before a title that is a text. */
  TooltipIcon?: IconComponent;
  /** Shows the close cross. */
  onClose?: () => void;
  style: ViewStyle;
}

/** The tooltip's box. */
export function TooltipContent({
  title,
  description,
  maxWidth,
  TooltipIcon,
  onClose,
  style,
}: TooltipContentProps) {
  const { t } = useTranslation();
  const text =
    typeof description === 'string' ? (
      <Text style={styles.description}>{description}</Text>
    ) : (
      description
    );

  return (
    <View role="tooltip" style={[styles.box, { maxWidth }, style]}>
      {title ? (
        <View style={[styles.column, style.width !== undefined && styles.filling]}>
          {typeof title === 'string' ? (
            <View style={styles.titleLine}>
              {TooltipIcon && <TooltipIcon width={24} height={24} color={tavioColors.Mono0} />}
              <Text style={styles.title}>{title}</Text>
            </View>
          ) : (
            title
          )}
          {text}
        </View>
      ) : (
        <View style={styles.alone}>{text}</View>
      )}
      {onClose && (
        <Pressable
          role="button"
          aria-label={t('CLOSE')}
          hitSlop={10}
          onPress={() => onClose()}
          style={styles.cross}
        >
          <CloseIcon width={16} height={16} color={tavioColors.Mono500} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    padding: 7,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: tavioColors.Mono800,
    backgroundColor: tavioColors.Dim90Mono800,
  },
  column: { flexShrink: 1, paddingHorizontal: 8, paddingVertical: 4, gap: 6 },
  // In a box that is only as wide as its texts, a phone would widen the box as far as it can.
  filling: { flexGrow: 1 },
  alone: { flexShrink: 1, paddingHorizontal: 4 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...tavioTypography.SubtitleSB14, flexShrink: 1 },
  description: { ...tavioTypography.CaptionR12, color: tavioColors.Mono300 },
  cross: { alignSelf: 'flex-start', padding: 4 },
});
