import { memo } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { timeLeftTexts } from '@/utils/time';
import { useSecondsLeft } from './useSecondsLeft';

interface Props {
  /** Seconds left at the first drawing; later values are not read. */
  startTime: number;
  /** The labels after the numbers; an empty text leaves a number without one. */
  timeLabelForHour?: string;
  timeLabelForMinute?: string;
  timeLabelForSecond?: string;
  outerContainerStyle?: StyleProp<ViewStyle>;
  digitContainerStyle?: StyleProp<ViewStyle>;
  digitTxtStyle?: StyleProp<TextStyle>;
  separatorStyle?: StyleProp<TextStyle>;
  timeLabelStyle?: StyleProp<TextStyle>;
}

/** The time left until a moment. */
export const CountDownTimer = memo(function CountDownTimer({
  startTime,
  timeLabelForHour = 'H',
  timeLabelForMinute = 'M',
  timeLabelForSecond = 'S',
  outerContainerStyle,
  digitContainerStyle,
  digitTxtStyle,
  separatorStyle,
  timeLabelStyle,
}: Props) {
  const [hours, minutes, seconds] = timeLeftTexts(useSecondsLeft(startTime));

  const unit = (value: string, label: string) => (
    <>
      <View style={[styles.digits, digitContainerStyle]}>
        <Text style={digitTxtStyle}>{value}</Text>
      </View>
      {label !== '' && (
        <View style={styles.label}>
          <Text style={timeLabelStyle}>{label}</Text>
        </View>
      )}
    </>
  );
  const separator = (
    <View style={styles.separator}>
      <Text style={separatorStyle}>{' : '}</Text>
    </View>
  );

  return (
    <View role="timer" style={[styles.row, outerContainerStyle]}>
      {unit(hours, timeLabelForHour)}
      {separator}
      {unit(minutes, timeLabelForMinute)}
      {separator}
      {unit(seconds, timeLabelForSecond)}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 3 },
  digits: { justifyContent: 'center', alignItems: 'flex-end' },
  label: { justifyContent: 'center', alignItems: 'flex-end', paddingLeft: 1 },
  separator: { justifyContent: 'center', alignItems: 'center' },
});
