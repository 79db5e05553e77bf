import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { InfoIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { AttendanceInfo } from '@/domain/attendance';
import { AttendanceItem } from './AttendanceItem';

const SCROLL_AFTER_MS = 100;
const EDGE = 16;

interface Props {
  days: AttendanceInfo[];
  nowStageIndex: number;
  onPress: (index: number) => void;
}

/** All days in a row, with the current one in view. */
export function AttendanceDays({ days, nowStageIndex, onPress }: Props) {
  const { t } = useTranslation();
  const strip = useRef<ScrollView>(null);
  const shown = nowStageIndex === -1 ? days.length - 1 : nowStageIndex;
  /** Where that day lies in the row, once it has been drawn. */
  const [position, setPosition] = useState(EDGE);

  useEffect(() => {
    if (position === EDGE) return;
    const timer = setTimeout(
      () => strip.current?.scrollTo({ x: position - EDGE, animated: true }),
      SCROLL_AFTER_MS,
    );
    return () => clearTimeout(timer);
  }, [position]);

  return (
    <View style={styles.panel}>
      <ScrollView
        ref={strip}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.days}
      >
        {days.map((day, index) => (
          <AttendanceItem
            key={day.title}
            item={day}
            index={index}
            onPress={() => onPress(index)}
            onLayout={
              index === shown ? ({ nativeEvent }) => setPosition(nativeEvent.layout.x) : undefined
            }
          />
        ))}
      </ScrollView>
      <View style={styles.guide}>
        <InfoIcon width={16} color={tavioColors.Mono500} />
        <Text style={styles.guideText}>{t('ATTENDANCE_CHALLENGE_GUIDE')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 12,
    marginTop: 20,
    paddingVertical: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono700,
  },
  days: { gap: 12, paddingHorizontal: EDGE },
  guide: { flexDirection: 'row', gap: 4, marginHorizontal: 16, justifyContent: 'center' },
  guideText: { ...tavioTypography.CaptionR12, flexShrink: 1, color: tavioColors.Mono400 },
});
