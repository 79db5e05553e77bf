import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckboxIcon, CheckedBoxIcon, InfoIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { FilterContentProps } from './filterContentProps';
import { GridableTooltip } from './GridableTooltip';

/** English says "Show Only" first. Of the others, only Korean parts the words. */
function joinLabel(language: string | undefined, title: string, showOnly: string): string {
  if (language === 'en') return `${showOnly} ${title}`;
  return language === 'ko' ? `${title} ${showOnly}` : title + showOnly;
}

/** Switches that leave only the cards that can be sent, or that fit a grid. */
export function EtcFilterContent({
  item,
  selected,
  handleSelectCollectFilter,
}: FilterContentProps) {
  const { t, i18n } = useTranslation();
  const [isTooltipVisible, setIsTooltipVisible] = useState(false);

  return (
    <View style={styles.rows}>
      {item.values.map((choice, index) => {
        const label = joinLabel(i18n.resolvedLanguage, choice.title, t('VOSSEL_SHOW_ONLY'));
        const isOn = selected.some(({ value }) => value === choice.value);
        return (
          <View key={choice.value} style={styles.row}>
            <Pressable
              role="checkbox"
              aria-label={label}
              aria-checked={isOn}
              onPress={() => handleSelectCollectFilter('etc', choice)}
              style={styles.box}
            >
              {isOn ? (
                <CheckedBoxIcon color={tavioColors.Violet500} />
              ) : (
                <CheckboxIcon color={tavioColors.Mono500} />
              )}
            </Pressable>
            <View aria-hidden style={styles.label}>
              <Text style={tavioTypography.BodyM16}>{label}</Text>
            </View>
            {choice.value === 'gridable' && (
              <View>
                <Pressable
                  role="button"
                  aria-label={t('VOSSEL_GRIDABLE_TOOLTIP')}
                  aria-expanded={isTooltipVisible}
                  hitSlop={14}
                  onPress={() => setIsTooltipVisible(!isTooltipVisible)}
                >
                  <InfoIcon width={16} color={tavioColors.Mono400} />
                </Pressable>
                {isTooltipVisible && (
                  <GridableTooltip
                    // Above the first row there is no room in the sheet.
                    bubblePosition={index > 0 ? 'top' : 'bottom'}
                    onPress={() => setIsTooltipVisible(false)}
                  />
                )}
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8 },
  // The box at its end keeps its place beside a long label.
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 48, paddingRight: 32 },
  /** The whole row can be pressed; what explains it lies above. */
  box: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center' },
  label: { flexShrink: 1, pointerEvents: 'none' },
});
