import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { typography } from '@/design-system/tokens';
import { CountDownTimer } from '../../countDownTimer';

function Countdown({ endDate, color }: { endDate: string; color: string }) {
  const [secondsLeft] = useState(() => (Date.parse(endDate) - Date.now()) / 1000);
  const text = [styles.digits, { color }];
  return (
    <CountDownTimer
      startTime={secondsLeft}
      outerContainerStyle={styles.countdown}
      digitTxtStyle={text}
      separatorStyle={text}
      timeLabelStyle={text}
    />
  );
}

export interface TimeStamp {
  /** Whether the current poll is open. */
  isActive?: boolean;
  /** The end of the open poll as an ISO date, else a text to show. */
  timeStampInfoText: string;
}

interface TimeStampBarProps extends TimeStamp {
  color: string;
  textColor: string;
}

/** A bar with the time that is left to vote, or with a text in its place. */
export const TimeStampBar = ({
  isActive,
  timeStampInfoText,
  color,
  textColor,
}: TimeStampBarProps) => (
  <View style={[styles.bar, { backgroundColor: color }]}>
    {isActive ? (
      // The next poll has another end, and a countdown of its own.
      <Countdown key={timeStampInfoText} endDate={timeStampInfoText} color={textColor} />
    ) : (
      <Text numberOfLines={1} style={[typography.title_4, { color: textColor }]}>
        {timeStampInfoText}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: { alignItems: 'center', justifyContent: 'center', height: 40, paddingHorizontal: 16 },
  countdown: { height: 24 },
  digits: typography.header_5,
});
