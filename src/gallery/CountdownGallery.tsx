import { SnackBar } from '@/design-system/components/snackBar';
import { CountDownTimer } from '@/design-system/components/countDownTimer';
import { tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const text = tavioTypography.DisplayB14;

export const examples: Example[] = [
  {
    title: 'Countdown',
    Example: () => (
      <CountDownTimer
        startTime={3725}
        digitTxtStyle={text}
        separatorStyle={text}
        timeLabelStyle={text}
      />
    ),
  },
  {
    title: 'Countdown without labels',
    Example: () => (
      <CountDownTimer
        startTime={360005}
        timeLabelForHour=""
        timeLabelForMinute=""
        timeLabelForSecond=""
        digitTxtStyle={text}
        separatorStyle={text}
      />
    ),
  },
  {
    title: 'Snack bar',
    Example: () => <SnackBar bannerDescriptionText="Nothing to open here" />,
  },
  {
    title: 'Snack bar with a link',
    Example: () => (
      <SnackBar
        bannerDescriptionText="See what the new season brings to your collection of cards"
        href="https://tavio.test/season"
      />
    ),
  },
];
